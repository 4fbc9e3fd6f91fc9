// Opens the databases as another window would, or the page after a reload: with a worker of its own.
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
  // Starts the worker without leaving a file: a phone has just enough files for the databases of the app.
  records.deleteDatabase('none').catch(() => {});
  window.Worker = RealWorker;
  return { ...records, crash: () => workers[0].terminate() };
}
