// A thread that speaks texts.
import { speak } from './speech';
import { answer } from './threads';

// The speech program makes an error for every file that it misses: telling where each arose took most of the time.
Error.stackTraceLimit = 0;

answer(speak);
