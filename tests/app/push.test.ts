import { beforeEach, expect, test, vi } from 'vitest';
import { flushPendingNotification, initFirebasePush, sendWhatWaited } from '../../src/app/push';
import { session } from '../../src/app/session';
import { newPhone, steerDevice } from '../device/steered';

let phone: ReturnType<typeof steerDevice>;
let posted: string[];
let status: string;

beforeEach(async () => {
  await newPhone();
  phone = steerDevice();
  posted = [];
  status = 'success';
  session.acctkn = '';
  phone.answers((address, request) => {
    posted.push(`${address.split('/').pop()} ${Object.values(JSON.parse(String(request?.body))).join(' ')}`);
    return Response.json({ status });
  });
});

const stored = () =>
  ['fcm_token', 'pending_fcm_token', 'last_sent_fcm_token', 'pending_notification'].map(key =>
    localStorage.getItem(key),
  );
/** Waits until all answers have been handled. */
const settle = () => new Promise(done => setTimeout(done, 20));

test('a token waits for the first login, and is sent only once', async () => {
  phone.push.first = 'token-1';
  initFirebasePush();
  await settle();
  expect([posted, stored()]).toEqual([[], ['token-1', 'token-1', null, null]]);

  session.acctkn = 'asha';
  await sendWhatWaited();
  expect([posted, stored()]).toEqual([['savefcmtoken asha token-1'], ['token-1', null, 'token-1', null]]);

  await sendWhatWaited();
  phone.push.refresh('token-1');
  session.acctkn = '';
  phone.push.refresh('token-1');
  await settle();
  expect([posted.length, stored()]).toEqual([1, ['token-1', null, 'token-1', null]]);
});

test.each(['', '  ', 'null', null])('the token %j is ignored', async token => {
  phone.push.first = token;
  session.acctkn = 'asha';
  initFirebasePush();
  await settle();
  expect([posted, stored()]).toEqual([[], [null, null, null, null]]);
});

test('a token that the backend refuses or never gets is sent again', async () => {
  session.acctkn = 'asha';
  initFirebasePush();
  status = 'failed';
  phone.push.refresh('token-1');
  await settle();
  expect(stored()).toEqual(['token-1', 'token-1', null, null]);
  phone.line('nonsense');
  phone.push.refresh('token-2');
  await settle();
  expect(stored()).toEqual(['token-2', 'token-2', null, null]);
  phone.line('off');
  await sendWhatWaited();
  expect(stored()).toEqual(['token-2', 'token-2', null, null]);
});

test.each([
  ['tapped, type on top', { tap: true, notification_type: 'new' }, 'new'],
  ['tapped, type inside', { wasTapped: true, data: { notification_type: 'quiz' } }, 'quiz'],
  ['opened the app', { notification_type: 'new', data: { notification_type: 'quiz' } }, 'new'],
  ['only arrived', { data: { notification_type: 'quiz' } }, undefined],
  ['tapped without a type', { tap: true }, undefined],
])('a notification that was %s', async (_, message, reported) => {
  session.acctkn = 'asha';
  initFirebasePush();
  phone.push.arrive(message);
  await settle();
  expect(posted).toEqual(reported ? [`tracknotificationopen asha ${reported}`] : []);
});

test('the last notification opened before the login is reported after it', async () => {
  initFirebasePush();
  for (const notification_type of ['first', 'last']) phone.push.arrive({ tap: 1, notification_type });
  await flushPendingNotification();
  expect([posted, stored()[3]]).toEqual([[], '{"tap":1,"notification_type":"last"}']);
  session.acctkn = 'asha';
  await sendWhatWaited();
  await sendWhatWaited();
  expect([posted, stored()[3]]).toEqual([['tracknotificationopen asha last'], null]);
});

test('no log line carries a token or a message', async () => {
  const lines = (['log', 'warn', 'error'] as const).map(level => vi.spyOn(console, level));
  const act = async () => {
    phone.push.refresh(`secret-${posted.length}`);
    phone.push.arrive({ tap: 1, notification_type: 'secret' });
    await settle();
  };
  initFirebasePush();
  await act();
  session.acctkn = 'secret';
  await sendWhatWaited();
  await act();
  phone.line('down');
  await act();
  const logged = lines.flatMap(line => line.mock.calls.flat().map(String));
  expect(logged.length).toBeGreaterThan(5);
  expect(logged.filter(line => line.includes('secret'))).toEqual([]);
});
