import { beforeEach, expect, test, vi } from 'vitest';
import '../../src/outside/page/pictureRegistration';
import { JUNIORS, SENIORS } from '../../src/accounts/editions';
import { Game } from '../../src/app/app';
import { device } from '../../src/device';
import { forgetAll, NewChild, withPacks } from '../accounts/newChild';
import { type Server, steerDevice } from '../device/steered';
import { Seen } from '../play/seen';

let phone: ReturnType<typeof steerDevice>;
const posted: [string, object][] = [];
beforeEach(async () => {
  phone = steerDevice();
  posted.length = 0;
  phone.answers(backend);
  await forgetAll();
});

const answer = withPacks(fetch);
const backend: Server = (address, request) => {
  if (request?.method === 'POST') posted.push([new URL(address).pathname, JSON.parse(String(request.body))]);
  return answer(address, request);
};

test.each([
  ['registrationPicSelectionScreen', JUNIORS, '/vzqchmprm/'],
  ['registrationPicSelectionScreenzqx', SENIORS, '/vzqxchmprm/'],
])('%s: a new child is named after the picture that it has chosen', async (state, edition, root) => {
  const seen = new Seen();
  const logged = vi.spyOn(device.push!, 'logEvent');
  const child = await NewChild.starts();
  game.scene.add(state, Game[state]());
  child.scene!.scene.start(state, { language: 'Tamil' });
  await child.sees('தொடங்கு');
  await seen.look(child);
  await child.touch('தொடங்கு');
  await child.touch('avatar-sun');
  await child.touch('avatar-parrot');
  await seen.look(child);
  phone.line('off');
  await child.touch('தொடங்கு');
  await child.isTold('please check your internet connection and try again');
  phone.line('good');
  phone.answers(backend);
  await child.touch('தொடங்கு');
  await child.arrives(edition.splash);
  const deviceid = await phone.push.installationId();
  const who = { name: 'Parrot', deviceid };
  expect(posted.slice(0, 2)).toEqual([
    [`${root}login`, who],
    [`${root}getchild`, who],
  ]);
  expect(await edition.children.all()).toMatchObject([{ avatarName: 'Parrot', languageSelected: 'Tamil' }]);
  expect(logged.mock.calls.slice(-2)).toEqual([
    ['Selected_Avatar', { Selected_Avatar: 'Parrot', item_id: '' }],
    ['Button_click_tick_register', { Button_click_tick_regst: '', item_id: '' }],
  ]);
  await seen.expectAsKept('tests/outside/seen/pictureRegistration.webp');
});
