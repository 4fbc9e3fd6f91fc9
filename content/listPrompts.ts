// npm run prompts -- <family>/<prompt> ...: prints what a prompt says in each language, with every value, and how that sounds.
import { LANGUAGES } from '../src/app/session';
import { respelled } from './respelled';
import { synthesise } from './speech';
import { sayings } from './voices';

const asked = process.argv.slice(2);
const said = (prompt: string) => asked.some(part => prompt.includes(part));
if (!sayings('English').some(({ prompt }) => said(prompt))) {
  throw new Error('Name prompts by their family and key: npm run prompts -- river/owesApples');
}
// Ends without an error when "| head" stops reading.
process.stdout.on('error', () => process.exit());
for (const language of LANGUAGES) {
  for (const { prompt, text } of sayings(language)) {
    if (!said(prompt)) continue;
    const { sounds } = await synthesise(language, respelled(language, text));
    console.log(`${language}\t${text}\t${sounds}`);
  }
}
