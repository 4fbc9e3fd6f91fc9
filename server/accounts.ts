// The backend's endpoints for children: login, registration, profile and push reports.
import { appendFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type Child, Children } from './children';
import { Fields } from './requests';
import { gamesPlayed } from './telemetry';

export type Reply = Record<string, unknown>;
export type Endpoint = (body: unknown) => Promise<Reply>;

/**
 * Returned, not thrown, so the backend sends it with HTTP status 200. A phone has to look at the
 * status field to notice it.
 */
const UNKNOWN = { status: 'failed', description: 'This child is not known here' };
const accepted = (values: Reply = {}) => ({ status: 'success', ...values });

export async function accountEndpoints(folder: string, telemetry: string): Promise<Record<string, Endpoint>> {
  // One list in memory serves all endpoints below. Opening it also creates the folder, which the
  // file of opened notifications relies on.
  const children = await Children.from(join(folder, 'children.json'));

  const identity = (fields: Fields) => ({
    name: fields.text('name'),
    deviceid: fields.text('deviceid'),
    grade: fields.optional('grade'),
  });

  /** A login that names its grade also registers; one without it only finds a child again. */
  async function login(body: unknown) {
    const fields = new Fields(body);
    const { grade, ...who } = identity(fields);
    const language = fields.optional('language') ?? 'English';
    // A child that is found keeps its stored language, whatever was posted. The search and the
    // push inside add run without a pause between them, so two equal logins at the same time
    // register one child, not two. Without a grade, an unknown child is not added.
    const child = children.find({ ...who, grade }) ?? (grade && (await children.add({ ...who, grade, language })));
    return child ? accepted({ description: child.access_token }) : UNKNOWN;
  }

  async function getchild(body: unknown) {
    const child = children.find(identity(new Fields(body)));
    if (!child) return UNKNOWN;
    const { name, language, deviceid, grade } = child;
    return accepted({ name, language, deviceid, grade });
  }

  /** Makes an endpoint that only answers children who have logged in. */
  const asChild = (act: (child: Child, fields: Fields) => Promise<unknown>) => async (body: unknown) => {
    const fields = new Fields(body);
    const child = children.withToken(fields.text('access_token'));
    if (!child) return UNKNOWN;
    // A change resolves to nothing, which Object.assign skips, so the reply is then the bare
    // success. The played games are merged in beside the status.
    return Object.assign(accepted(), await act(child, fields));
  };

  // The keys are what follows the root in a request's path, up to any question mark, and must
  // match it exactly.
  return {
    login,
    register: login,
    getchild,
    updateprofile: asChild((child, fields) => children.change(child, { language: fields.text('language') })),
    'assets/userprogress/userprogress': asChild(async child => ({ played: await gamesPlayed(telemetry, child) })),
    savefcmtoken: asChild((child, fields) => children.change(child, { fcm_token: fields.text('fcm_token') })),
    tracknotificationopen: asChild(async ({ name, deviceid }, fields) => {
      const opened = { name, deviceid, notification_type: fields.text('notification_type'), at: new Date() };
      await appendFile(join(folder, 'notifications.jsonl'), `${JSON.stringify(opened)}\n`);
    }),
  };
}
