import { mkdtemp, readFile, writeFile } from 'node:fs/promises';
import { createServer, request, type Server } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createBackend } from '../../server/backend';

let folder: string;
let server: Server;
let port: number;

async function start() {
  const backend = await createBackend(folder);
  server = createServer((incoming, response) => void backend(incoming, response, () => response.end('the page')));
  await new Promise<void>(done => server.listen(0, '127.0.0.1', done));
  port = (server.address() as AddressInfo).port;
}
const stop = () => {
  server.closeAllConnections();
  return new Promise(done => server.close(done));
};
beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'backend-'));
  await start();
});
afterEach(stop);

const headers = { 'Content-Type': 'application/json; charset=UTF-8' };

async function post(endpoint: string, body: unknown, type = headers) {
  const sent = { method: 'POST', headers: type, body: typeof body === 'string' ? body : JSON.stringify(body) };
  const reply = await fetch(`http://127.0.0.1:${port}/vzqchmprmlatest/${endpoint}`, sent);
  const answer: Record<string, unknown> = { code: reply.status, ...(await reply.json()) };
  return answer;
}

const fish = { name: 'Fish', deviceid: 'phone-1' };
const junior = { ...fish, grade: '1st Grade' };

test('a child is registered once, and still known after a restart', async () => {
  expect(await post('login', fish)).toMatchObject({ status: 'failed' });
  const first = await post('login', { ...junior, app_version_name: '5.0.5' });
  expect(first).toEqual({ code: 200, status: 'success', description: expect.stringMatching(/^\w{32}$/) });
  await stop();
  await start();
  expect(await post('login', junior)).toEqual(first);
  expect(await post('login', fish)).toEqual(first);
  expect(await post('login', { ...fish, grade: '6th Grade' })).not.toEqual(first);
  expect(await post('getchild', junior)).toEqual({ code: 200, status: 'success', ...junior, language: 'English' });
});

test.each(['', '[{"name": "Fi', '{}'])('children whose file holds only "%s" are registered again', async content => {
  const warned = vi.spyOn(console, 'warn').mockReturnValue();
  await stop();
  await writeFile(join(folder, 'children.json'), content);
  await start();
  expect(await post('login', junior)).toMatchObject({ status: 'success' });
  expect(warned).toHaveBeenCalledOnce();
  expect(await readFile(join(folder, 'children.json.damaged'), 'utf8')).toBe(content);
  warned.mockRestore();
});

test('only a child who has logged in can change its language and send push reports', async () => {
  const { description: access_token } = await post('register', junior);
  const posts = {
    updateprofile: { language: 'Tamil' },
    savefcmtoken: { fcm_token: 'token-1' },
    tracknotificationopen: { notification_type: 'quiz' },
  };
  for (const [endpoint, body] of Object.entries(posts)) {
    expect(await post(endpoint, { access_token: 'stranger', ...body })).toMatchObject({ code: 200, status: 'failed' });
    expect(await post(endpoint, { access_token, ...body })).toEqual({ code: 200, status: 'success' });
  }
  expect(await post('getchild', junior)).toMatchObject({ language: 'Tamil' });
  await post('tracknotificationopen', { access_token, notification_type: 'news' });
  const opened = (await readFile(join(folder, 'notifications.jsonl'), 'utf8')).trim().split('\n');
  expect(opened.map(line => JSON.parse(line).notification_type)).toEqual(['quiz', 'news']);
});

test.each([
  ['login', '{"name":"Fish"', 400],
  ['login', '', 400],
  ['login', [], 400],
  ['login', 'null', 400],
  ['login', { name: 'Fish' }, 400],
  ['login', { ...junior, name: { $ne: '' } }, 400],
  ['login', { ...junior, name: 'Fish'.repeat(2000) }, 400],
  ['txvzqprmgameplay', junior, 400],
  ['nothing', junior, 404],
  ['toString', junior, 404],
])('%s with %j is answered with %i', async (endpoint, body, code) => {
  expect(await post(endpoint, body)).toMatchObject({ code, status: 'failed' });
  expect(await post('login', junior)).toMatchObject({ code: 200 });
});

test('another web page cannot write here: browsers let it post only plain text', async () => {
  const row = { objid: 1, deviceid: 'phone-1', id_game_play: 'zqa' };
  const plain = { 'Content-Type': 'text/plain;charset=UTF-8' };
  expect(await post('txvzqprmgameplay', [row], plain)).toMatchObject({ code: 415, status: 'failed' });
  expect(await post('txvzqprmgameplay', [row])).toMatchObject({ code: 200, saved: [1] });
});

test('400 phones log in at once, and all are known after a restart', async () => {
  const phones = Array.from({ length: 400 }, (_, i) => ({ ...junior, deviceid: `phone-${i}` }));
  const first = await Promise.all(phones.map(phone => post('login', phone)));
  await stop();
  await start();
  expect(await Promise.all(phones.map(phone => post('login', phone)))).toEqual(first);
});

test('an endless body is refused, and a caller who hangs up does no harm', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const heard: unknown[] = [];
  const endless = request({ port, headers, method: 'POST', path: '/vzqchmprmlatest/login' });
  endless.on('response', ({ statusCode }) => heard.push(statusCode));
  const more = () => void (endless.destroyed || endless.write(Buffer.alloc(1 << 20, ' '), more));
  more();
  await new Promise(done => endless.on('error', done));
  expect(heard).toEqual([413]);

  const caller = connect(port, '127.0.0.1');
  caller.write(
    'POST /vzqchmprmlatest/login HTTP/1.1\r\nHost: x\r\nContent-Type: application/json\r\nContent-Length: 999\r\n\r\n{"name"',
  );
  await new Promise(done => setTimeout(done, 50));
  caller.destroy();
  await new Promise(done => setTimeout(done, 50));
  expect(await post('login', junior)).toMatchObject({ code: 200 });
});

test('the rows of a month offline are taken in one post', async () => {
  const rows = Array.from({ length: 10_000 }, (_, i) => ({
    objid: i + 1,
    id_game_play: `play-${i >> 3}`,
    id_question: `unity1_2-Q1#SCR-${i % 6}`,
    date_time_submission: '2026:12:31:9:7:3',
    avatarname: 'Fish',
    deviceid: 'phone-1',
  }));
  const { saved } = await post('txvzqprmgameplaydetail', rows);
  expect(saved).toEqual(rows.map(({ objid }) => objid));
  await post(
    'txvzqprmgameplay',
    [1, 2].map(objid => ({ ...rows[0], objid, id_game: 'unity1_2' })),
  );
  const { description: access_token } = await post('login', junior);
  expect(await post('assets/userprogress/userprogress', { access_token })).toMatchObject({ played: { unity1_2: 2 } });
});

test('a name is read correctly when its letters arrive in pieces', async () => {
  const name = 'मछली';
  const body = Buffer.from(JSON.stringify({ ...junior, name }));
  const middle = body.indexOf(name) + 1;
  const piecemeal = request({ port, headers, method: 'POST', path: '/vzqchmprmlatest/login' });
  piecemeal.write(body.subarray(0, middle));
  await new Promise(done => setTimeout(done, 50));
  piecemeal.end(body.subarray(middle));
  await new Promise(done => piecemeal.on('response', done));
  expect(await post('getchild', { ...junior, name })).toMatchObject({ name });
});
