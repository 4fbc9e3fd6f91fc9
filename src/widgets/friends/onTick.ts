// Seats a friend on the tick, below the task, in games that fill the rest of the screen.
import type { Stage } from '../stage/stage';
import { Friend } from './friend';
import type { FriendName } from './kinds';

const SEAT = { x: 872, y: 415, size: 204 };

export const sitOnTick = (stage: Stage, name: FriendName) => new Friend(stage, name, SEAT, SEAT.size);
