// Opens the databases as another window, or the page after a reload, would: with a worker and a state of its own.
type Records = typeof import('../../src/device/database');

let opened = 0;

export async function openWindow() {
  const workers: Worker[] = [];
  const RealWorker = window.Worker;
  window.Worker = class extends RealWorker {
    constructor(address: string | URL, options?: WorkerOptions) {
      super(address, options);
      workers.push(this);
    }
  };
  const path = `/src/device/database/index.ts?window=${++opened}`;
  const records: Records = await import(/* @vite-ignore */ path);
  // Starts the worker, and leaves no file: a phone has just enough of them for the app.
  records.deleteDatabase('none').catch(() => {});
  window.Worker = RealWorker;
  return { ...records, crash: () => workers[0].terminate() };
}
