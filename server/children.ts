// Stores the children in a file. A child is known by its name, its device and its grade.
import { randomBytes } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';

export interface Child {
  access_token: string;
  name: string;
  deviceid: string;
  grade: string;
  language: string;
  fcm_token?: string;
}

function listIn(text: string): Child[] | undefined {
  try {
    const list = JSON.parse(text);
    return Array.isArray(list) ? list : undefined;
  } catch {}
}

export class Children {
  private constructor(
    private readonly file: string,
    private readonly all: Child[],
  ) {}

  static async from(file: string) {
    await mkdir(dirname(file), { recursive: true });
    const text = await readFile(file, 'utf8').catch((error: NodeJS.ErrnoException) => {
      if (error.code !== 'ENOENT') throw error;
      return '[]';
    });
    const children = listIn(text);
    // A power cut may leave an empty file. The children register again; the damaged file is kept for inspection.
    if (!children) {
      console.warn(`${file} is damaged, and now called ${file}.damaged`);
      await rename(file, `${file}.damaged`);
    }
    return new Children(file, children ?? []);
  }

  /** Finds a child. Without a grade, any child of that name on the device will do. */
  find({ name, deviceid, grade }: { name: string; deviceid: string; grade?: string }) {
    return this.all.find(
      child => child.name === name && child.deviceid === deviceid && (!grade || child.grade === grade),
    );
  }

  withToken(token: string) {
    return this.all.find(child => child.access_token === token);
  }

  async add(child: Omit<Child, 'access_token'>) {
    const added = { access_token: randomBytes(16).toString('hex'), ...child };
    this.all.push(added);
    await this.save();
    return added;
  }

  async change(child: Child, values: Partial<Child>) {
    Object.assign(child, values);
    await this.save();
  }

  private saved = Promise.resolve();
  private next?: Promise<void>;

  /** Writes the file, after any write before it. All who ask meanwhile share the next one. A crash leaves the previous file. */
  private save() {
    this.next ??= this.saved
      .catch(() => {})
      .then(async () => {
        this.next = undefined;
        await writeFile(`${this.file}.new`, JSON.stringify(this.all, null, 1), { flush: true });
        await rename(`${this.file}.new`, this.file);
      });
    this.saved = this.next;
    return this.saved;
  }
}
