// Draws a module's pictures while the app is built: the page gets their finished lines, not the icon set behind them.
import { type Plugin, runnerImport } from 'vite';

/** The module's exports become plain data; `file` is the end of its path. */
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
