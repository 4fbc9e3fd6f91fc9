// The market trip: money from home, a ride to each of three stalls, and the way back. The wallet goes along from stop to stop.
import { PALETTE } from '../../colours';
import { Friend } from '../../widgets/friends/friend';
import type { FriendName } from '../../widgets/friends/kinds';
import { rejoice } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { PictureName, Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import type { Activity } from '../activity';
import { pack } from './bag';
import { change } from './changing';
import { ShoppingList } from './list';
import { type Notes, total } from './money';
import { answer, buy, give } from './paying';
import { type Note, noteAt, Purse } from './purse';
import { meter, ride, STAND } from './ride';
import { goOn, openScene } from './scene';
import { Slip } from './slip';
import { type Bill, type Purchase, type RoadPlace, STALLS, type Stop, trip } from './trip';
import { typeAmount } from './typing';

type Market = Stage<'market'>;

/** The friend behind a table beside the road, and the money on the table for the child. */
const HOST = { x: 330, floor: 394, size: 270 };
const MONEY = { x: 330, y: 410 };
/** Who comes to the party, beside the host: those from the market and those from the rickshaw. */
const GUESTS = [
  ['woman', 104],
  ['girl', 292],
  ['bear', 668],
  ['grandmother', 856],
] as const;
/** The host at the party, where all sit closer. */
const CLOSE = { x: 480, floor: 370, size: 216 };

function meet(stage: Market, who: 'man' | 'grandmother', at: RoadPlace, { x, floor, size } = HOST, width = 600) {
  const scene = openScene(stage);
  scene.ground(`road-${at}`);
  const sit = (name: FriendName, seat: number) => scene.add(new Friend(stage, name, { x: seat, y: floor }, size));
  const host = sit(who, x);
  // A table of planks, nearer than the screen's edge.
  const table = scene.rect(x, 455, width, 220, PALETTE.wood, 26).setStrokeStyle(6, PALETTE.woodDark);
  const half = width / 2 - 6;
  for (const y of [410, 475]) scene.line({ x: x - half, y }, { x: x + half, y }, PALETTE.woodDark, 3).setAlpha(0.5);
  host.holdOn(table);
  return { scene, host, sit, table, leave: () => scene.box.destroy() };
}

const openWallet = (stage: Market, held: Notes) => {
  const purse = new Purse(stage, held);
  purse.addSum();
  return purse;
};

/** Shows a thing for sale with its price below. */
function offer(on: Surface<'market'>, picture: PictureName<'market'>, x: number, rate: number) {
  on.card(x, 300, `₹${rate}`, { width: 96, height: 46, size: 30 });
  return on.picture(picture, x, 222);
}

/** Lays all the money for the trip on the table, like a fan. */
async function takeMoney(stage: Market, wallet: Notes): Promise<Note[]> {
  const fan = wallet.map((value, i) => {
    const place = i - (wallet.length - 1) / 2;
    return noteAt(stage, value, { x: MONEY.x + place * 61, y: MONEY.y + place ** 2 * 3 }).setAngle(place * 6);
  });
  stage.ask('takeMoney');
  await goOn(stage);
  return fan;
}

/** Lets the child put the money into the wallet note by note, and count it. */
async function fillWallet(stage: Market, fan: Note[]): Promise<Purse> {
  const purse = new Purse(stage, []);
  const spots = fan.map((_, i): Spot => ({ x: 120 + (i % 4) * 140, y: 396 + Math.floor(i / 4) * 86 }));
  await Promise.all(fan.map((note, i) => stage.tween(note, { ...spots[i], angle: 0 })));
  stage.ask('fillWallet');
  await purse.fill(fan);
  const slip = new Slip(stage);
  await slip.measure(purse.notes);
  stage.ask('countMoney');
  await typeAmount(stage, slip.box, total(purse.notes));
  await stage.pause(600);
  slip.putAway();
  purse.addSum();
  return purse;
}

/** How far the paid rickshaw drives, in pixels. */
const ALONG = 184;

/** Lets the child pay for the ride, by its kilometres or its seats. Returns the price, which hangs on the door of the rickshaw. */
async function payRide(stage: Market, purse: Purse, bill: Bill, isSingle = false): Promise<Thing[]> {
  const [{ bought, rate }] = bill;
  const y = STAND.y + 66;
  const price = [
    stage.picture(`good-${bought}`, STAND.x - 32, y, 48),
    stage.card(STAND.x + 32, y, `₹${rate}`, { width: 76, height: 44, size: 30 }),
  ];
  await answer(stage, purse, bill, isSingle);
  return price;
}

async function setOut(stage: Market, { wallet, list, bills }: Stop): Promise<Notes> {
  const father = meet(stage, 'man', 'home');
  father.host.dream(stage.picture('party', 0, 0));
  const purse = await fillWallet(stage, await takeMoney(stage, wallet));
  father.leave();
  stage.ground('road-home');
  const shoppingList = new ShoppingList(stage, list);
  shoppingList.turnTo(0);
  const auto = stage.picture('rickshaw', -190, STAND.y);
  await stage.glide(auto, STAND, 900);
  await shoppingList.present();
  const price = await payRide(stage, purse, bills[0]);
  stage.repaint(auto, 'rickshaw-glad');
  purse.putAway();
  // The strip of the price is the road: the rickshaw drives along it.
  sound('engine');
  for (const thing of [auto, ...price]) void stage.tween(thing, { x: thing.x + ALONG }, 1200, 'Quad.easeInOut');
  return purse.notes;
}

/** Lets the child change a big note from its grandmother, since the market takes only small ones. */
async function changeNote(stage: Market, { at, given }: Stop, held: Notes): Promise<Notes> {
  const { leave } = meet(stage, 'grandmother', at);
  const big = noteAt(stage, given!, MONEY);
  stage.ask('changeNote');
  await goOn(stage);
  const purse = openWallet(stage, held);
  const notes = await change(stage, big);
  for (const value of notes) await give(stage, purse, value);
  await goOn(stage);
  purse.putAway();
  leave();
  return purse.notes;
}

const COUNTER = 0xc08552;
/** The scale and place at which the stall alone fills the screen. */
const NEAR = { scale: 1.4, y: -20 };

/** Lays out the stall with its goods and their prices. */
function layStall(stage: Market, { at, tags }: Stop) {
  const stall = openScene(stage);
  stall.ground('stall');
  stall.add(new Friend(stage, 'woman', { x: 228, y: 276 }, 224));
  stall.rect(324, 288, 620, 66, COUNTER, 12);
  const goods = at === 'home' ? [] : STALLS[at];
  const crates = goods.map((good, i) => ({ good, crate: offer(stall, `crate-${good}`, 126 + i * 204, tags[i]) }));
  return { stall: stall.box, crates };
}

async function shop(stage: Market, stop: Stop, held: Notes): Promise<Notes> {
  const { at, from, given, list, bills } = stop;
  let { done } = stop;
  const money = given ? await changeNote(stage, stop, held) : held;
  const shoppingList = new ShoppingList(stage, list);
  shoppingList.turnTo(done, bills[0].length);
  if (from) await ride(stage, from, at);
  const { stall, crates } = layStall(stage, stop);
  if (from) {
    shoppingList.isOpen = false;
    stall.setScale(NEAR.scale).setY(NEAR.y);
    await goOn(stage);
    await stage.tween(stall, { scale: 1, y: 0 });
  }
  const purse = openWallet(stage, money);
  for (const [i, bill] of bills.entries()) {
    shoppingList.turnTo(done, bill.length);
    if (i < bills.length - 1) await buy(stage, purse, bill);
    else {
      await answer(stage, purse, bill);
      purse.putAway();
      void pack(
        stage,
        bill.flatMap(({ bought, count }) => Array.from({ length: count }, () => `good-${bought}` as const)),
        { x: 804, y: 330, scale: 1.15 },
      );
    }
    done += bill.length;
    rejoice(
      stage,
      crates.filter(({ good }) => bill.some(({ bought }) => bought === good)).map(({ crate }) => crate),
    );
  }
  return purse.notes;
}

/** Lets the child pay for the ride home. Then all goods come to the party. */
async function comeHome(stage: Market, { at, from, given, list, done, bills }: Stop, held: Notes): Promise<Notes> {
  const shoppingList = new ShoppingList(stage, list);
  shoppingList.turnTo(done);
  await ride(stage, from!, at, bills[0][0].count);
  shoppingList.isOpen = false;
  stage.ground('road-home');
  const auto = stage.picture('rickshaw', 480, STAND.y).setFlipX(true);
  await stage.glide(auto, STAND, 600);
  meter(stage, STAND, bills[0][0].count);
  // The hand that points at the wallet leaves his face free.
  const father = new Friend(stage, 'man', { x: 456, y: 340 }, 200);
  const purse = openWallet(stage, held);
  await give(stage, purse, given!, father);
  await payRide(stage, purse, bills[0], true);
  const { notes } = purse;
  party(stage, list.slice(1, done));
  return notes;
}

function party(stage: Market, purchases: readonly Purchase[]) {
  stage.clear();
  const { scene, host, sit, table } = meet(stage, 'man', 'home', CLOSE, 940);
  const guests = [host, ...GUESTS.map(([name, x]) => sit(name, x))];
  for (const guest of guests) {
    scene.box.moveBelow<Thing>(guest, table);
    guest.cheer();
  }
  const poppers = [198, 762].map(x => stage.picture('party', x, 130));
  const goods = purchases.map(({ bought }, i) => stage.picture(`good-${bought}`, 84 + i * 132, 440, 110));
  for (const [i, good] of goods.entries()) enliven(good, 'bobs', 200 * i);
  rejoice(stage, poppers);
}

export const market: Activity<'market', Stop, Notes> = {
  family: 'market',
  questions: random => trip(random),
  play: (stage, stop, held = stop.wallet) =>
    stop.at !== 'home' ? shop(stage, stop, held) : stop.from ? comeHome(stage, stop, held) : setOut(stage, stop),
};
