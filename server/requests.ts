// Reading what phones post, and refusing what cannot be read.
import type { IncomingMessage } from 'node:http';

/** A phone sends all that it kept while offline in one post. */
const LONGEST = 64 * 1024 * 1024;

/** Characters in a field. Push tokens are the longest, with some hundred. */
const LONGEST_TEXT = 4096;

/** An answer with a status of its own. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

export async function readJson(request: IncomingMessage): Promise<unknown> {
  const parts: Buffer[] = [];
  let length = 0;
  // Refusing must not cut the line before the answer is out.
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
