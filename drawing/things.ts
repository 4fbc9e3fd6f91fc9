// Pictures that the icon set lacks, in the style of the set: plain shapes in a box of 100 x 100, two or three flat tones for
// each part, round ends, no outline, a black dot for an eye.
import { css, NOTES } from '../src/colours';

/**
 * Calls f with 0 up to n - 1 and joins the results without a separator, so an n of 0 gives an
 * empty string. The pinwheel asks for 4 blades and turns blade i by i * 90 degrees about (50, 42),
 * which gives 0, 90, 180 and 270. It also takes two colours by i from lists of four, so more
 * blades need longer lists, or the fill becomes the word "undefined".
 */
const ring = (n: number, f: (i: number) => string) => Array.from({ length: n }, (_, i) => f(i)).join('');

/** Draws a rupee note with an elephant, 100 x 50. The game writes the number on it, in the digits of its language. */
const note = ({ fill, rim }: (typeof NOTES)[1]) => {
  // A note has just these two tones of its own. The dark one serves for the rim, the ears, the
  // head and the trunk, while the eyes and the pale disc behind the head are white on every note.
  // Both tones go through css before they are put into the attributes.
  const [paper, dark] = [css(fill), css(rim)];
  // The note fills the box from y = 25 to y = 75, so it stands in the middle of the 100 x 100
  // square. The paper is inset by 2.5 on each side, and what stays uncovered of the dark sheet is
  // the rim. The elephant keeps to the right: its left ear begins at 67 - 6.5 = 60.5, which leaves
  // the paper to the left of that free for the number. The trunk has the colour of the head, and
  // shows as a trunk only below y = 54, where the head ends.
  return `<rect y="25" width="100" height="50" rx="6" fill="${dark}"/>
    <rect x="2.5" y="27.5" width="95" height="45" rx="4" fill="${paper}"/>
    <circle cx="76" cy="50" r="15" fill="#fff" opacity=".55"/>
    <g fill="${dark}"><circle cx="67" cy="47" r="6.5"/><circle cx="85" cy="47" r="6.5"/><circle cx="76" cy="46" r="8"/></g>
    <path d="M76 50v6q0 5 6 4" fill="none" stroke="${dark}" stroke-width="5" stroke-linecap="round"/>
    <circle cx="73" cy="45" r="1.6" fill="#fff"/><circle cx="79" cy="45" r="1.6" fill="#fff"/>`;
};
/**
 * The rim is a full disc with the face laid over it, so the face must come second. With the usual
 * width of 9 the face has a radius of 39; the two coins for parts of one pass 6 and get 42, a
 * thinner rim around a larger face. The width must stay below 48, or no face is left. No value is
 * drawn on the coin.
 */
const coin = (face: string, rim: string, width = 9) =>
  `<circle cx="50" cy="50" r="48" fill="${rim}"/>
    <circle cx="50" cy="50" r="${48 - width}" fill="${face}"/>`;

/**
 * Each value is a fragment without an svg element around it, so the code that shows it has to
 * supply the page. Within a picture, later shapes cover earlier ones, so their order matters. Some
 * shapes depend on each other: the right side of the jug runs from x = 80 at y = 12 to x = 76 at y
 * = 88, so the water, which starts at y = 52, must reach 77.9 there, and another water level needs
 * new numbers. Notes are named by their key in NOTES: a key 10 gives "note-10". A name that is not
 * here passes the type check but gives undefined.
 */
export const things: Record<string, string> = {
  // Unlike the one in the icon set, this mountain runs out to both sides.
  'snow-capped-mountain': `<path d="M44 16Q50 8 56 16L100 84Q102 88 97 88H3Q-2 88 0 84Z" fill="#8A9BB5"/>
    <path d="M50 11Q54 12 56 16L100 84Q102 88 97 88H62Q46 60 50 11z" fill="#6B7C99"/>
    <path d="M44 16Q50 8 56 16L71 39 62 46 54 38 46 48 38 38 29 39z" fill="#fff"/>`,
  bird: `<path d="M72 58L99 42 96 66 76 78z" fill="#B8304A"/>
    <path d="M45 84v12h-9M60 84v12h-9" fill="none" stroke="#E39A12" stroke-width="4" stroke-linecap="round"/>
    <path d="M17 26L1 36 17 44z" fill="#FFB02E"/>
    <path d="M38 12q-2-10 8-10" fill="none" stroke="#B8304A" stroke-width="6" stroke-linecap="round"/>
    <circle cx="37" cy="34" r="24" fill="#F4435F"/>
    <ellipse cx="52" cy="58" rx="33" ry="30" fill="#F4435F"/>
    <ellipse cx="40" cy="66" rx="19" ry="19" fill="#FFD9CF"/>
    <path d="M56 48Q84 40 88 62 72 80 58 66 50 56 56 48z" fill="#B8304A"/>
    <circle cx="30" cy="30" r="8" fill="#fff"/>
    <circle cx="28.5" cy="31" r="4.5" fill="#1C1C1C"/>`,
  // The mouth opens to the left, as ">" does. Flip the picture for "<".
  'crocodile-mouth': `<path d="M92 44L16 10c-8-3-14 6-8 12l48 32z" fill="#00D26A"/>
    <path d="M92 56L16 90c-8 3-14-6-8-12l48-32z" fill="#00B85C"/>
    <path d="M22 29l4 12 8-4zM36 38l4 12 8-4zM22 71l4-12 8 4zM36 62l4-12 8 4z" fill="#fff"/>
    <circle cx="78" cy="50" r="21" fill="#00D26A"/>
    <circle cx="70" cy="28" r="12" fill="#00D26A"/>
    <circle cx="68" cy="27" r="7.5" fill="#fff"/>
    <circle cx="66" cy="27" r="4" fill="#1C1C1C"/>
    <circle cx="13" cy="15" r="2.6" fill="#008463"/>`,
  'caterpillar-head': `<path d="M36 20Q30 6 20 6M64 20Q70 6 80 6" fill="none" stroke="#008463" stroke-width="5" stroke-linecap="round"/>
    <circle cx="20" cy="7" r="6" fill="#F92F60"/>
    <circle cx="80" cy="7" r="6" fill="#F92F60"/>
    <circle cx="50" cy="56" r="42" fill="#00D26A"/>
    <circle cx="36" cy="48" r="6" fill="#1C1C1C"/>
    <circle cx="64" cy="48" r="6" fill="#1C1C1C"/>
    <path d="M34 66q16 14 32 0" fill="none" stroke="#008463" stroke-width="5" stroke-linecap="round"/>
    <circle cx="24" cy="62" r="6" fill="#FF8687"/>
    <circle cx="76" cy="62" r="6" fill="#FF8687"/>`,
  // The middle is light, since a number is written on it.
  'caterpillar-part': `<path d="M34 88v8M66 88v8" stroke="#008463" stroke-width="7" stroke-linecap="round"/>
    <circle cx="50" cy="50" r="42" fill="#00B85C"/>
    <circle cx="50" cy="50" r="32" fill="#E4FFD9"/>`,
  jug: `<path d="M74 34h10q12 0 12 14v10q0 16-16 16h-6" fill="none" stroke="#8CCBEA" stroke-width="8"/>
    <path d="M14 12h66l-4 76q0 8-8 8H28q-8 0-8-8z" fill="#CFEBF9"/>
    <path d="M17.6 52h60.3l-1.9 36q0 8-8 8H28q-8 0-8-8z" fill="#4FB7E8"/>
    <ellipse cx="47.7" cy="52" rx="30" ry="4" fill="#A9E1FA"/>
    <path d="M58 34h10M62 46h6M56 58h11M60 70h6" stroke="#2F6FB0" stroke-width="3.5" stroke-linecap="round"/>
    <path d="M8 10h74" stroke="#8CCBEA" stroke-width="7" stroke-linecap="round"/>`,
  'coin-1': coin('#FFC83D', '#E39A12'),
  'coin-10': coin('#6FB6F2', '#2F6FB0'),
  'coin-100': coin('#7FD27C', '#2C8A3B'),
  'coin-tenth': coin('#FCDCE9', '#B93470', 6),
  'coin-hundredth': coin('#FFE8D0', '#C4621A', 6),
  ...Object.fromEntries(Object.entries(NOTES).map(([value, look]) => [`note-${value}`, note(look)])),
  // A balance at rest. The balance of the games can tilt, and is drawn by src/widgets/comparing/balance.ts.
  balance: `<path d="M50 18v66" stroke="#D98A1F" stroke-width="8" stroke-linecap="round"/>
    <path d="M28 94q0-14 22-14t22 14z" fill="#D98A1F"/>
    <path d="M16 24h68" stroke="#FFB02E" stroke-width="8" stroke-linecap="round"/>
    <circle cx="50" cy="22" r="8" fill="#FFC83D"/>
    <path d="M16 24L5 56M16 24l12 32M84 24L72 56M84 24l11 32" stroke="#B98A5E" stroke-width="2.5"/>
    <path d="M0 56h33q-3 15-16.5 15T0 56zM67 56h33q-3 15-16.5 15T67 56z" fill="#FFC83D"/>`,
  eraser: `<g transform="rotate(-35 50 50)">
    <rect x="6" y="32" width="88" height="38" rx="9" fill="#F58BB5"/>
    <path d="M38 32h47q9 0 9 9v20q0 9-9 9H38z" fill="#2F6FB0"/>
    <path d="M38 44h56v9H38z" fill="#fff"/>
    </g>`,
  pinwheel: `<path d="M50 50v46" stroke="#A56E46" stroke-width="6" stroke-linecap="round"/>${ring(
    4,
    i => `<g transform="rotate(${i * 90} 50 42)">
    <path d="M50 42V4q26 4 24 28z" fill="${['#F92F60', '#FFC83D', '#00A6ED', '#00D26A'][i]}"/>
    <path d="M50 42L74 32q-6 10-24 10z" fill="${['#CA0B4A', '#F59F00', '#0074BA', '#00A35A'][i]}"/>
    </g>`,
  )}<circle cx="50" cy="42" r="5" fill="#fff"/>`,
  bubble: `<circle cx="50" cy="50" r="46" fill="#fff" opacity=".35"/>
    <circle cx="50" cy="50" r="43" fill="#BFE9FF" opacity=".75" stroke="#fff" stroke-width="5"/>
    <path d="M22 42q6-18 24-22" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round"/>`,
  tank: `<rect x="2" y="14" width="96" height="74" rx="8" fill="#CFEBF9"/>
    <path d="M2 32h96v48q0 8-8 8H10q-8 0-8-8z" fill="#7CCBF2"/>
    <path d="M2 76q48-10 96 0v4q0 8-8 8H10q-8 0-8-8z" fill="#EBD5A4"/>
    <rect y="8" width="100" height="9" rx="4.5" fill="#2F6FB0"/>
    <rect y="86" width="100" height="8" rx="4" fill="#2F6FB0"/>`,
  cannon: `<g transform="rotate(-28 40 62)">
    <rect x="22" y="40" width="72" height="36" rx="12" fill="#5B7694"/>
    <rect x="82" y="35" width="14" height="46" rx="6" fill="#3C5572"/>
    </g>
    <circle cx="38" cy="70" r="25" fill="#A56E46"/>
    <circle cx="38" cy="70" r="15" fill="#D3A578"/>
    <circle cx="38" cy="70" r="6" fill="#7A4B2B"/>`,
  'mango-tree': `<rect x="43" y="58" width="14" height="42" rx="5" fill="#A56E46"/>
    <g fill="#4FAE4A">
    <circle cx="26" cy="44" r="24"/>
    <circle cx="74" cy="44" r="24"/>
    <circle cx="50" cy="28" r="27"/>
    <rect x="20" y="40" width="60" height="28" rx="14"/>
    </g>
    <g fill="#63C05B">
    <circle cx="40" cy="26" r="16"/>
    <circle cx="24" cy="40" r="13"/>
    <circle cx="66" cy="34" r="12"/>
    </g>`,
};
