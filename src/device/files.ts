// Files in the browser: a database of whole files by their path. Files that are written together appear together or not at all.
import type { Files } from './device';
import { answer, openTable, signOfLife } from './indexed';

/** Removes superfluous slashes from a path. */
const clean = (path: string) => path.split('/').filter(Boolean).join('/');

/** The keys of a file and of all files below it. "0" is the character after "/". */
const within = (path: string) => (path ? IDBKeyRange.bound(path, `${path}0`, false, true) : undefined);
const isWithin = (path: string) => (key: string) => !path || key === path || key.startsWith(`${path}/`);

export class BrowserFiles implements Files {
  private readonly open = openTable('files');
  private addresses = new Map<string, string>();
  /** Files that the phone has no space for. They are kept until the app closes. */
  private kept = new Map<string, Blob>();

  constructor(private onRefused: () => void) {}

  async read(path: string) {
    const key = clean(path);
    return this.kept.get(key) ?? (await this.ask<Blob | undefined>(files => files.get(key)));
  }

  write(path: string, content: Blob | string) {
    return this.writeAll(new Map([[path, new Blob([content])]]));
  }

  async writeAll(contents: ReadonlyMap<string, Blob>) {
    const files = [...contents].map(([path, content]) => [clean(path), content] as const);
    for (const [key] of files) this.forget(key);
    try {
      await this.change(store => files.map(([key, content]) => store.put(content, key)));
    } catch (error) {
      console.warn('The device has no room for files:', error);
      for (const [key, content] of files) this.kept.set(key, content);
      this.onRefused();
    }
  }

  async remove(...paths: string[]) {
    const gone = paths.map(clean);
    const known = [...this.kept.keys(), ...this.addresses.keys()];
    for (const key of known) if (gone.some(path => isWithin(path)(key))) this.forget(key);
    const deletions = (store: IDBObjectStore) =>
      gone.flatMap(path => [store.delete(path), store.delete(IDBKeyRange.bound(`${path}/`, `${path}0`, false, true))]);
    await this.change(deletions).catch(error => console.warn('Files could not be removed:', error));
  }

  async exists(path: string) {
    return (await this.keys(path)).length > 0;
  }

  async list(folder: string) {
    const start = clean(folder) ? `${clean(folder)}/` : '';
    const below = (await this.keys(folder)).filter(key => key.startsWith(start));
    return [...new Set(below.map(key => key.slice(start.length).split('/')[0]))];
  }

  async address(path: string) {
    const key = clean(path);
    const known = this.addresses.get(key);
    if (known) return known;
    const file = await this.read(key);
    if (!file) return;
    const address = this.addresses.get(key) ?? URL.createObjectURL(file);
    this.addresses.set(key, address);
    return address;
  }

  private async keys(path: string) {
    const folder = clean(path);
    const stored = (await this.ask<IDBValidKey[]>(files => files.getAllKeys(within(folder)))) ?? [];
    return [...new Set([...this.kept.keys(), ...(stored as string[])])].filter(isWithin(folder));
  }

  private forget(key: string) {
    this.kept.delete(key);
    const address = this.addresses.get(key);
    if (address) URL.revokeObjectURL(address);
    this.addresses.delete(key);
  }

  /** Reads from the database. One that cannot be read counts as empty. */
  private async ask<Answer>(question: (files: IDBObjectStore) => IDBRequest<Answer>) {
    try {
      const database = await this.open();
      return await answer(question(database.transaction('files').objectStore('files')));
    } catch (error) {
      console.warn('Files cannot be read:', error);
    }
  }

  /** Writes to the database, however long it takes. Each file that is written tells waiting readers that it still works. */
  private async change(work: (files: IDBObjectStore) => IDBRequest[]) {
    const database = await this.open();
    await new Promise<void>((done, refused) => {
      const transaction = database.transaction('files', 'readwrite');
      transaction.oncomplete = () => done();
      transaction.onabort = () => refused(transaction.error);
      for (const request of work(transaction.objectStore('files'))) request.onsuccess = signOfLife;
    });
  }
}
