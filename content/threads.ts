// Worker threads, as many as the machine has processors. They start when there are orders, and end when there are no more.
import { availableParallelism } from 'node:os';
import { parentPort, Worker } from 'node:worker_threads';

/** Milliseconds that a thread waits for another order. */
const PATIENCE = 3000;

interface Task<Order> {
  order: Order;
  done(answer: Uint8Array): void;
  failed(error: Error): void;
}

export class Threads<Order extends readonly unknown[]> {
  private readonly tasks: Task<Order>[] = [];
  /** Wakes a thread that waits for an order. */
  private readonly idle: (() => void)[] = [];
  private running = 0;

  /** The address of a module that calls `answer`. */
  constructor(private readonly module: string) {}

  ask(...order: Order) {
    return new Promise<Uint8Array>((done, failed) => {
      this.tasks.push({ order, done, failed });
      const next = this.idle.pop();
      if (next) next();
      else if (this.running < availableParallelism()) this.start();
    });
  }

  private start() {
    const file = JSON.stringify(this.module);
    const thread = new Worker(`import('tsx/esm/api').then(({ tsImport }) => tsImport(${file}, ${file}))`, {
      eval: true,
    });
    this.running++;
    let task: Task<Order> | undefined;
    let leaving: NodeJS.Timeout | undefined;
    const next = () => {
      clearTimeout(leaving);
      task = this.tasks.shift();
      if (task) {
        thread.ref();
        thread.postMessage(task.order);
        return;
      }
      this.idle.push(next);
      // A thread without an order does not keep the program running.
      thread.unref();
      leaving = setTimeout(() => {
        this.idle.splice(this.idle.indexOf(next), 1);
        void thread.terminate();
      }, PATIENCE).unref();
    };
    thread.on('message', (reply: Uint8Array | string) => {
      if (typeof reply === 'string') task?.failed(new Error(reply));
      else task?.done(reply);
      next();
    });
    thread.on('error', error => task?.failed(error));
    thread.on('exit', () => {
      this.running--;
      if (this.tasks.length) this.start();
    });
    next();
  }
}

/** Lets a thread do the work that is ordered, or report why it cannot be done. */
export function answer<Order extends readonly unknown[]>(work: (...order: Order) => Uint8Array | Promise<Uint8Array>) {
  parentPort!.on('message', async (order: Order) => {
    const done = (async () => work(...order))();
    parentPort!.postMessage(await done.catch((error: Error) => error.message));
  });
}
