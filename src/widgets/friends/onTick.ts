// Where the play fills the screen, somebody sits on the tick, below the task.
import type { Stage } from '../stage/stage';
import { Friend } from './friend';
import type { FriendName } from './kinds';

const SEAT = { x: 872, y: 415, size: 204 };

export const sitOnTick = (stage: Stage, name: FriendName) => new Friend(stage, name, SEAT, SEAT.size);
