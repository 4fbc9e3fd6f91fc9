// A thread that speaks what it is sent and answers with the voice, or with the reason why there is none.
import { parentPort } from 'node:worker_threads';
import { speak } from './speech';

// The speech program makes an error for every file that it misses: telling where each arose took most of the time.
Error.stackTraceLimit = 0;

parentPort!.on('message', async ([language, text]: Parameters<typeof speak>) => {
  parentPort!.postMessage(await speak(language, text).catch((error: Error) => error.message));
});
