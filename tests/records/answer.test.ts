// Follows an answer from the child's touch to the backend, and into the child's own progress.
import { expect, test } from 'vitest';
import { learningTime, outboxes } from '../../src/records';
import { steerDevice } from '../device/steered';
import { practice, RIGHT, WRONG } from '../levels/small';
import { Child } from '../play/child';
import { soon } from '../play/soon';
import { freshStores, rowsOf } from './stored';

test('an answer that is right at the second try reaches the backend and the progress screen', async () => {
  await freshStores();
  learningTime.juniors.delete();
  learningTime.juniors.open();
  const posted: Record<string, unknown[]> = {};
  steerDevice().answers((address, request) => {
    const rows: { objid: number }[] = JSON.parse(String(request?.body));
    posted[address.split('/').at(-1)!] = rows;
    return Response.json({ saved: rows.map(({ objid }) => objid) });
  });

  const child = await Child.opens(practice);
  for (const card of [WRONG, RIGHT]) {
    await child.until(() => child.level?.stage?.next());
    await child.tap(card);
  }
  await child.wait(500);
  child.leave();
  outboxes.juniors.send();
  await soon(async () => expect(await rowsOf('prmgameplaydetailtbl')).toEqual([]));

  const play = { id_game_play: expect.any(String), avatarname: 'Asha', deviceid: 'phone', grade: '1st Grade' };
  const answer = { id_question: 'unity1_1-Q1#SCR-1', pass: 'yes', attempts: 2 };
  expect(posted).toEqual({
    txvzqprmgameplay: [expect.objectContaining({ ...play, id_game: 'unity1_1' })],
    txvzqprmgameplaydetail: [expect.objectContaining({ ...play, ...answer })],
  });
  expect(await learningTime.juniors.playedGames()).toMatchObject([{ gameId: 'pick', answers: 1 }]);
});
