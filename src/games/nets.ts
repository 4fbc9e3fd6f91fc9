// Draws random nets of solids: right ones, and wrong ones that leave a hole.
import { closes, type Net, possibleFaces, unroll } from '../maths/net';
import { isDisc, isRound, type Solid } from '../maths/solid';
import { find, type Random } from './chance';

/** The places where the floor can hang on a round wall, as fractions of the wall's length. */
const HANGS = [0.35, 0.5, 0.65];
/** The pieces of a round wall on which the roof can hang. They are far apart, so that the nets look different. */
const ROOFS = { whole: [1, 5, 9], short: [1, 4] };

/** Makes a right net. It starts with the floor and adds faces until none is missing. */
export function makeNet(solid: Solid, random: Random): Net {
  const { faces } = solid;
  if (isRound(solid)) {
    const walls = unroll(solid, 1, random.pick(HANGS));
    const roof = { face: faces.length - 1, on: random.pick(ROOFS.whole) };
    return isDisc(faces.at(-1)!) ? [...walls, roof] : walls;
  }
  return find(() => {
    let net: Net = [{ face: 0, on: -1 }];
    for (;;) {
      const missing = possibleFaces(solid, net).filter(({ face }) => !net.some(flap => flap.face === face));
      if (!missing.length) return closes(solid, net) ? net : undefined;
      net = [...net, random.pick(missing)];
    }
  });
}

/** Makes a wrong net, which leaves a hole: one face is there twice and an equal one is missing, or a round wall is too short. */
export function makeWrongNet(solid: Solid, random: Random): Net {
  if (isRound(solid)) {
    const hasRoof = isDisc(solid.faces.at(-1)!);
    if (hasRoof && random.frac() < 0.5) return [...unroll(solid), { face: 0, on: 10 }];
    const walls = unroll(solid, random.pick([0.45, 0.6]), random.pick(HANGS));
    return hasRoof ? [...walls, { face: solid.faces.length - 1, on: random.pick(ROOFS.short) }] : walls;
  }
  return find(() => {
    const whole = makeNet(solid, random);
    const rest = whole.slice(0, -1);
    const gone = solid.faces[whole.at(-1)!.face].length;
    const double = possibleFaces(solid, rest).filter(
      ({ face }) => rest.some(flap => flap.face === face) && solid.faces[face].length === gone,
    );
    return double.length ? [...rest, random.pick(double)] : undefined;
  });
}
