// The market trip: money from home, a ride to each of three stalls, and the way back. The wallet goes along from stop to stop.
import { rejoice } from '../../widgets/joy';
import { enliven } from '../../widgets/life';
import { play } from '../../widgets/sounds';
import type { Answer, PictureName, Stage } from '../../widgets/stage';
import type { Activity } from '../activity';
import { change } from './changing';
import { ShoppingList } from './list';
import { fewest, type Notes, pays, total, type Value } from './money';
import { Purse } from './purse';
import { Slip } from './slip';
import { type Good, type Purchase, STALLS, type Stop, stallOf, trip } from './trip';
import { type, typing } from './typing';

/** Whoever takes the child's money. */
const SELLER = { x: 228, y: 168 };
const HAND = { x: 228, y: 236 };
const WIDTH = 960;

type Market = Stage<'market'>;

const slipOf = (stage: Market, { bought, count, rate }: Purchase) =>
  new Slip(stage, { picture: bought === 'rickshaw' ? bought : `good-${bought}`, count, rate });

/** A note for the child comes out of the seller's hand. */
const give = (purse: Purse, value: Value) => purse.take(purse.note(value, HAND));

/** The money lies down below the price. What is missing or too much stands out for a while, and then comes back. */
async function payOnce(purse: Purse, slip: Slip, room?: number) {
  const paid = await purse.lay(slip.price, room);
  await slip.measure(paid);
  const right = pays(paid, slip.price);
  if (!right) slip.rest(total(paid));
  return { right, paid, things: [slip.box] };
}

/** A purchase on the way to a star: the price is told, and the change comes by itself. */
async function buy(stage: Market, purse: Purse, slip: Slip) {
  slip.box.words = String(slip.price);
  slip.tell();
  stage.ask('pay');
  for (;;) {
    const { right, paid } = await payOnce(purse, slip);
    if (stage.check(right, slip.box, !right)) {
      await purse.handOver(HAND);
      const back = total(paid) - slip.price;
      if (back) slip.change(total(paid)).words = String(back);
      for (const value of fewest(back)) await give(purse, value);
      break;
    }
    await stage.pause(1400);
    slip.forget();
  }
  await stage.pause(500);
  slip.putAway();
}

/** The child works out what it costs, pays, and knows what it gets back: that is the answer, if anything comes back. */
async function answer(stage: Market, purse: Purse, slip: Slip, room?: number) {
  stage.ask('altogether');
  await type(stage, slip.box, slip.price);
  slip.tell();
  stage.ask(room === 1 ? 'payWithOne' : 'pay');
  let back = 0;
  let changed: (() => Promise<Answer>) | undefined;
  const hear = async (): Promise<Answer> => {
    if (changed) return changed();
    const given = await payOnce(purse, slip, room);
    if (!given.right) return given;
    await purse.handOver(HAND);
    back = total(given.paid) - slip.price;
    if (!back) return given;
    stage.ask('change');
    changed = typing(stage, slip.change(total(given.paid)), back);
    return changed();
  };
  await stage.solve(hear, {
    async giveBack() {
      slip.box.mood = 'right';
      if (changed) return;
      await stage.pause(900);
      slip.forget();
    },
  });
  for (const value of fewest(back)) await give(purse, value);
}

/** The money from home goes into the wallet, and is counted. */
async function fillWallet(stage: Market, wallet: Notes) {
  const ground = stage.ground('road-home');
  const father = stage.picture('father', 330, 226);
  const table = stage.rect(330, 440, 600, 190, 0xd3a578, 26);
  const purse = new Purse(stage, []);
  const lying = wallet.map((value, i) =>
    purse.note(value, { x: 120 + (i % 4) * 140, y: 396 + Math.floor(i / 4) * 86 }),
  );
  stage.ask('fillWallet');
  while (lying.length) {
    const { thing } = await stage.move({ tap: lying, drag: lying, to: [purse.place] }, () => lying[0]);
    const note = lying.find(other => other === thing)!;
    lying.splice(lying.indexOf(note), 1);
    await purse.take(note);
  }
  table.destroy();
  const slip = new Slip(stage);
  await slip.measure(wallet);
  stage.ask('countMoney');
  await type(stage, slip.box, total(wallet));
  await stage.pause(600);
  slip.putAway();
  purse.putAway();
  for (const thing of [ground, father]) thing.destroy();
}

/** The road runs past below the rickshaw, from one place to the other. */
async function ride(stage: Market, from: PictureName<'market'>, to: PictureName<'market'>) {
  const roads = [from, to].map(road => stage.ground(road));
  const [, next] = roads;
  next.x += WIDTH;
  const rickshaw = stage.picture('rickshaw', 380, 246);
  play('spin');
  const bounce = async () => {
    for (let i = 0; i < 6; i++) {
      await stage.tween(rickshaw, { y: rickshaw.y - 8 }, 200);
      await stage.tween(rickshaw, { y: rickshaw.y + 8 }, 200);
    }
  };
  await Promise.all([bounce(), ...roads.map(road => stage.tween(road, { x: road.x - WIDTH }, 2400))]);
  return [rickshaw, ...roads];
}

/** The stall with its goods and what each of them costs. */
function layStall(stage: Market, { tags, done }: Stop) {
  stage.ground('stall');
  stage.picture('seller', SELLER.x, SELLER.y);
  const stall = stallOf(done);
  return STALLS[stall].map((good, i) => {
    const x = 126 + i * 204;
    const crate = stage.picture(`crate-${good}`, x, 222);
    stage.card(x, 300, `₹${tags[stall][i]}`, { width: 96, height: 46, size: 30 });
    return { good, crate };
  });
}

async function shop(stage: Market, stop: Stop, held: Notes): Promise<Notes> {
  const { comes, done, given } = stop;
  if (comes === 'from home') await fillWallet(stage, held);
  if (comes) {
    const passed = await ride(stage, comes === 'from home' ? 'road-home' : 'road-market', 'road-market');
    for (const thing of passed) thing.destroy();
  }
  const crates = layStall(stage, stop);
  const purse = new Purse(stage, held);
  const list = new ShoppingList(stage, stop.list);
  list.show(done);
  if (comes === 'from home') await list.present();
  if (given) for (const note of await change(stage, given)) await give(purse, note);
  const wanted = stop.list.slice(done, done + stop.pays);
  for (const [i, purchase] of wanted.entries()) {
    list.show(done + i);
    const slip = slipOf(stage, purchase);
    if (i < wanted.length - 1) await buy(stage, purse, slip);
    else await answer(stage, purse, slip);
    rejoice(
      stage,
      crates.filter(({ good }) => good === purchase.bought).map(({ crate }) => crate),
    );
  }
  return purse.notes;
}

/** At home the rickshaw is paid, and then all that was bought comes to the party. */
async function comeHome(stage: Market, { list, done, given }: Stop, held: Notes): Promise<Notes> {
  const [rickshaw] = await ride(stage, 'road-market', 'road-home');
  const purse = new Purse(stage, held);
  const shoppingList = new ShoppingList(stage, list);
  shoppingList.show(done);
  if (given) await give(purse, given);
  const slip = slipOf(stage, list[done]);
  await answer(stage, purse, slip, 1);
  slip.putAway();
  shoppingList.putAway();
  rickshaw.destroy();
  purse.putAway();
  const father = stage.picture('father', 480, 226);
  const poppers = [240, 720].map(x => stage.picture('party', x, 210));
  const goods = list
    .slice(0, done)
    .map(({ bought }, i) => stage.picture(`good-${bought as Good}`, 84 + i * 132, 440, 110));
  for (const [i, good] of goods.entries()) enliven(good, 'bobs', 200 * i);
  rejoice(stage, [father, ...poppers]);
  return purse.notes;
}

export const market: Activity<'market', Stop, Notes> = {
  family: 'market',
  questions: random => trip(random),
  play: (stage, stop, held = stop.wallet) =>
    stop.at === 'home' ? comeHome(stage, stop, held) : shop(stage, stop, held),
};
