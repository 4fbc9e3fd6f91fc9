// Runs in a thread, and speaks texts.
import { speak } from './speech';
import { answer } from './threads';

// The speech program creates an error for every file that it cannot find. Their stack traces would take most of the time.
Error.stackTraceLimit = 0;

answer(speak);
