// Reads what phones post, and refuses what it cannot read.
import type { IncomingMessage } from 'node:http';

/** The most bytes in a post. Older versions of the app send all rows of a time offline at once. */
const LONGEST = 64 * 1024 * 1024;

/** The most characters in a field. Push tokens are the longest, with a few hundred. */
const LONGEST_TEXT = 4096;

/** An error that is answered with its own HTTP status. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

export async function readJson(request: IncomingMessage): Promise<unknown> {
  // Any web page may post plain text here. Before a foreign page posts JSON, the browser asks us, and we do not allow it.
  if (!request.headers['content-type']?.startsWith('application/json')) throw new Refusal(415, 'Only JSON is taken');
  const parts: Buffer[] = [];
  let length = 0;
  // The connection stays open, so that a refusal can still be answered.
  for await (const part of request.iterator({ destroyOnReturn: false })) {
    length += part.length;
    if (length > LONGEST) throw new Refusal(413, 'This is too much');
    parts.push(part);
  }
  try {
    return JSON.parse(Buffer.concat(parts).toString());
  } catch {
    throw new Refusal(400, 'This is not JSON');
  }
}

/** The text fields of a posted object. */
export class Fields {
  private readonly values: Record<string, unknown>;

  constructor(body: unknown) {
    if (typeof body !== 'object' || body === null || Array.isArray(body)) {
      throw new Refusal(400, 'A JSON object is needed');
    }
    this.values = { ...body };
  }

  optional(name: string): string | undefined {
    const value = this.values[name];
    if (value === undefined || value === null || value === '') return;
    if (typeof value !== 'string') throw new Refusal(400, `"${name}" must be text`);
    if (value.length > LONGEST_TEXT) throw new Refusal(400, `"${name}" is too long`);
    return value;
  }

  text(name: string): string {
    const value = this.optional(name);
    if (!value) throw new Refusal(400, `"${name}" is missing`);
    return value;
  }
}
