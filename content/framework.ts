// Builds the game framework with only the parts that the app uses, less than half of it, so that the first screen opens sooner.
import { fileURLToPath } from 'node:url';
import { build, type Plugin } from 'vite';
import { cached, cachePath, toolVersion } from './cache.ts';

const FRAMEWORK = fileURLToPath(new URL('../node_modules/phaser/', import.meta.url));

/** The parts of the framework's namespace, with their files. A part that is missing here is `undefined` in the app. */
const PARTS = {
  Game: 'core/Game',
  Scene: 'scene/Scene',
  Scale: 'scale',
  Display: 'display',
  Geom: 'geom',
  Math: 'math',
};

/** The things that a scene can add: `this.add.container` needs Container. */
const OBJECTS = {
  Container: 'container/Container',
  Image: 'image/Image',
  Text: 'text/Text',
  Graphics: 'graphics/Graphics',
  Zone: 'zone/Zone',
  Arc: 'shape/arc/Arc',
  Ellipse: 'shape/ellipse/Ellipse',
  Line: 'shape/line/Line',
  Polygon: 'shape/polygon/Polygon',
  Rectangle: 'shape/rectangle/Rectangle',
  Star: 'shape/star/Star',
  Triangle: 'shape/triangle/Triangle',
};

/** The parts of a scene itself. */
const PLUGINS = [
  'cameras/2d/CameraManager',
  'events/EventEmitter',
  'gameobjects/DisplayList',
  'gameobjects/GameObjectCreator',
  'gameobjects/GameObjectFactory',
  'gameobjects/UpdateList',
  'input/InputPlugin',
  'loader/LoaderPlugin',
  'scene/ScenePlugin',
  'time/Clock',
  'tweens/TweenManager',
];

/** The features that are built in. The framework's files ask for them by name. */
const FEATURES = ['CANVAS_RENDERER'];
const ASKED = /typeof ((?:WEBGL|CANVAS)_RENDERER|WEBGL_DEBUG|FEATURE_\w+|PLUGIN_\w+)/g;

const source = [
  "import constants from './const';",
  'export const { AUTO, CANVAS, VERSION } = constants;',
  ...Object.entries(PARTS).map(([name, file]) => `export { default as ${name} } from './${file}';`),
  ...Object.entries(OBJECTS).map(([name, file]) => `import ${name} from './gameobjects/${file}';`),
  ...Object.values(OBJECTS).map(file => `import './gameobjects/${file}Factory';`),
  "import GetCalcMatrix from './gameobjects/GetCalcMatrix';",
  `export const GameObjects = { ${Object.keys(OBJECTS).join(', ')}, GetCalcMatrix };`,
  ...PLUGINS.map(file => `import './${file}';`),
].join('\n');

const ENTRY = `${FRAMEWORK}src/entry.js`;
const parts: Plugin = {
  name: 'framework-parts',
  resolveId: id => (id === ENTRY ? id : undefined),
  load: id => (id === ENTRY ? source : undefined),
  transform: code => code.replace(ASKED, (_, feature) => String(FEATURES.includes(feature))),
};

async function make() {
  const made = await build({
    configFile: false,
    logLevel: 'error',
    plugins: [parts],
    build: { write: false, minify: false, lib: { entry: ENTRY, formats: ['es'] } },
  });
  const [{ output }] = [made].flat() as Extract<typeof made, unknown[]>;
  return Buffer.from(output[0].code);
}

/** Replaces the whole framework wherever it is imported. */
export const framework = (): Plugin => ({
  name: 'framework',
  enforce: 'pre',
  async resolveId(id) {
    if (id !== 'phaser') return;
    const path = cachePath(
      'framework/$.js',
      toolVersion(import.meta.url),
      toolVersion(`file://${FRAMEWORK}package.json`),
    );
    await cached(path, make);
    return path;
  },
});
