import { beforeEach, expect, test, vi } from 'vitest';
import { SENIORS } from '../../src/accounts/editions';
import '../../src/outside/page/restoringLogin';
import { Game } from '../../src/app/app';
import { session } from '../../src/app/session';
import { device, useDevice } from '../../src/device';
import { forgetAll, NewChild } from '../accounts/newChild';
import { type Server, steerDevice } from '../device/steered';

/** The profile without a device id, so that the child gets the one that was sent. */
const ASHA = { status: 'success', description: 'token', name: 'Fish', language: 'Odiya' };

let phone: ReturnType<typeof steerDevice>;
let posted: unknown[];
/** The backend's answer to every post. */
let reply: object;

beforeEach(async () => {
  phone = steerDevice();
  useDevice({ ...phone.device, info: { serial: 'S1', uuid: 'U2' } });
  await forgetAll();
  posted = [];
  reply = ASHA;
  phone.answers(backend);
});

const backend: Server = (_, request) => {
  if (request?.method === 'POST') posted.push(JSON.parse(String(request.body)));
  return Response.json(reply);
};

async function opens() {
  const child = await NewChild.starts();
  game.scene.add('gameModeSelectionScreenzqx', Game.gameModeSelectionScreenzqx());
  child.scene!.scene.start('gameModeSelectionScreenzqx', {});
  return child;
}

test('a child whom the phone has forgotten is found again, once there is a network', async () => {
  phone.line('off');
  const child = await opens();
  await child.isTold('please check your internet connection and try again');
  expect(posted).toEqual([]);
  phone.line('good');
  phone.answers(backend);
  await child.arrives(SENIORS.splash);
  expect(posted).toEqual([
    { name: 'Fish', deviceid: 'S1_U2' },
    { name: 'Fish', deviceid: 'S1_U2', grade: '6th Grade' },
  ]);
  expect(await SENIORS.children.all()).toMatchObject([
    { acctkn: 'token', languageSelected: 'Odiya', deviceId: 'S1_U2', grade: '6th Grade' },
  ]);
});

test('an unknown child is led to the registration', async () => {
  reply = { status: 'failed', description: 'unknown' };
  const child = await opens();
  await child.arrives(SENIORS.registration);
  expect(posted).toHaveLength(1);
});

test('a child who is stored on the phone needs neither the backend nor a permission, and can ask for help', async () => {
  const request = vi.fn(async () => false);
  const nativeApp = { ...phone.device.nativeApp, playHelp: vi.fn() };
  useDevice({ ...device, nativeApp, permissions: { has: async () => false, request } });
  await SENIORS.children.keep({ ...session, avatarName: 'Fish', languageSelected: 'Odiya' });
  const child = await opens();
  await child.sees('Fish');
  expect([posted, request.mock.calls.length]).toEqual([[], 2]);
  await child.touch('helpIcon');
  expect(nativeApp.playHelp).toHaveBeenCalledWith(child.scene, 'appLoginScreenzqx');
});
