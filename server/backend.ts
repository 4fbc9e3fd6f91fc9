// The backend of `npm start`, for local play and for a school. It answers JSON posts, and stores everything in its folder.
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { accountEndpoints, type Endpoint, type Reply } from './accounts';
import { Refusal, readJson } from './requests';
import { receiveRows, rowsIn, TELEMETRY_NAMES } from './telemetry';

/** The paths that are answered. At the two older ones children log in without a grade: the path tells it. */
const GRADES = new Map([
  ['/vzqchmprmlatest/', undefined],
  ['/vzqchmprm/', '1st Grade'],
  ['/vzqxchmprm/', '6th Grade'],
]);
const rootOf = (url = '') => [...GRADES.keys()].find(root => url.startsWith(root));

/** Returns a request handler that answers requests below its paths and passes on all others. */
export async function createBackend(folder: string) {
  const telemetry = join(folder, 'telemetry.jsonl');
  const endpoints = new Map<string, Endpoint>(Object.entries(await accountEndpoints(folder, telemetry)));
  const rows = await rowsIn(telemetry);
  for (const api of TELEMETRY_NAMES) endpoints.set(api, body => receiveRows(api, body, rows));

  async function answer({ url, method }: IncomingMessage, body: () => Promise<unknown>): Promise<Reply> {
    const root = rootOf(url)!;
    const grade = GRADES.get(root);
    const endpoint = endpoints.get(url!.slice(root.length).split('?')[0]);
    if (!endpoint) throw new Refusal(404, 'There is nothing here');
    if (method !== 'POST') throw new Refusal(405, 'Only posts are answered');
    const posted = await body();
    return endpoint(grade ? Object.assign({ grade }, posted) : posted);
  }

  return async (request: IncomingMessage, response: ServerResponse, next: () => void) => {
    if (!rootOf(request.url)) return next();
    try {
      send(response, 200, await answer(request, () => readJson(request)));
    } catch (error) {
      if (!(error instanceof Refusal)) console.error(`${request.method} ${request.url} failed:`, error);
      const { status, message } = error instanceof Refusal ? error : new Refusal(500, 'Something went wrong here');
      send(response, status, { status: 'failed', description: message });
      // A phone that is still sending gets a moment to read the answer.
      if (!request.complete) setTimeout(() => request.destroy(), 1000);
    }
  };
}

function send(response: ServerResponse, status: number, body: Reply) {
  response.writeHead(status, { 'Content-Type': 'application/json; charset=UTF-8' });
  response.end(JSON.stringify(body));
}
