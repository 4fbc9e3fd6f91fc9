// Draws the pictures of a module while the app is built, so that the page does not need the icon set.
import { type Plugin, runnerImport } from 'vite';

/** Replaces the exports of a module by plain data. `file` is the end of its path. */
export const drawnAhead = (file: string): Plugin => ({
  name: 'drawn-ahead',
  async load(id) {
    if (!id.endsWith(file)) return;
    const { module, dependencies } = await runnerImport<Record<string, unknown>>(id, { configFile: false });
    for (const dependency of dependencies) this.addWatchFile(dependency);
    return Object.entries(module)
      .map(([name, value]) => `export const ${name} = ${JSON.stringify(value)};`)
      .join('\n');
  },
});
