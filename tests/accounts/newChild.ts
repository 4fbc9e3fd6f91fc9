// A new child at the account screens. Tests name what it touches by its words or its picture.
import { strToU8, zipSync } from 'fflate';
import * as Phaser from 'phaser';
import { expect, onTestFinished } from 'vitest';
import { accountScreens } from '../../src/accounts';
import { JUNIORS, SENIORS } from '../../src/accounts/editions';
import { preloaders } from '../../src/accounts/preloader';
import { app, Game } from '../../src/app/app';
import { LANGUAGES, session } from '../../src/app/session';
import { device } from '../../src/device';
import type { Thing } from '../../src/widgets/stage/thing';
import type { Server } from '../device/steered';
import { newPhone } from '../device/steered';
import { Child, FIRST_PATIENCE } from '../play/child';
import { soon } from '../play/soon';

const { Container, Image, Text } = Phaser.GameObjects;

const emptyPack: Server = address =>
  new Response(zipSync({ [`packs/${address.match(/([\w-]+)\.zip/)![1]}/${address.split('=')[1]}`]: strToU8('') }));

/** Answers requests for content packs with empty ones, and passes on all other requests. */
export const withPacks =
  (server: Server, pack = emptyPack, version = 'v1'): Server =>
  (address, request) => {
    if (address.includes('.zip')) return pack(address);
    if (!address.includes('/packs/')) return server(address, request);
    if (!address.endsWith('index.json')) return new Response('', { status: 404 });
    const names = ['pictures', ...LANGUAGES.map(language => `voices-${language}`)];
    return Response.json(Object.fromEntries(names.map(name => [name, version])));
  };

/** Makes the phone forget everything. */
export async function forgetAll() {
  await newPhone();
  Object.assign(session, { acctkn: '', languageSelected: 'English' });
  await device.files.remove('Android');
  for (const { children } of [JUNIORS, SENIORS]) await children.zqdbhandler.run('delete from user');
}

export class NewChild extends Child {
  /** Starts the app and waits for its entry screen. */
  static async starts() {
    const menus = preloaders(async game => (await import('../../src/menus')).prepare(game));
    Object.assign(Game, accountScreens, menus);
    app.initialize();
    await soon(() => expect(globalThis.game?.scene?.isActive('mainScreen')).toBe(true));
    const child = new NewChild(game);
    onTestFinished(() => child.leave());
    await child.sees('Class');
    return child;
  }

  /** Waits longer, since the server may be making pictures for other tests. */
  override until(so: () => unknown) {
    return super.until(so, FIRST_PATIENCE);
  }

  /** Finds a text by its words, or a picture by its key. */
  private find(look: string): Thing | undefined {
    const within = (things: readonly Phaser.GameObjects.GameObject[]): Phaser.GameObjects.GameObject[] =>
      things.flatMap(thing => (thing instanceof Container ? (thing.visible ? within(thing.list) : []) : thing));
    return within(this.scene?.children.list ?? []).find(
      thing => (thing instanceof Text && thing.text === look) || (thing instanceof Image && thing.texture.key === look),
    ) as Thing | undefined;
  }

  /** Waits for a text or a picture. */
  async sees(look: string) {
    await this.until(() => this.find(look));
    return this.find(look)!;
  }

  /** Waits for a message. */
  isTold(words: string) {
    return this.until(() => document.body.textContent.includes(words));
  }

  async touch(look: string) {
    await this.tap(await this.sees(look));
  }

  /** Goes from the entry screen to the profile. */
  async registers(classes: string, language: string, start: string) {
    await this.touch(classes);
    await this.touch(language);
    await this.touch(start);
  }

  arrives(state: string) {
    return this.until(() => this.at === state);
  }
}
