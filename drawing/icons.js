// The icon set as plain data. As an imported module its nine megabytes would take more than a second at every start.
import { createRequire } from 'node:module';

export default createRequire(import.meta.url)('@iconify-json/fluent-emoji-flat/icons.json');
