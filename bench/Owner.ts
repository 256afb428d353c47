import { type PlayerRecord, row } from '../src/record';
import { line, newcomer, openGame, passOutOfReach, setOnline } from '.';
import type { PageResponse } from './line';
import { Player } from './Player';

/** Each deed leaves a tile far beyond the valley, by which it is found again in every save: so many pixels and its number to the right. */
const beyond = 100_000;
/** So many rubies come with it. */
const wage = 1000;

type Line = 'good' | 'broken' | 'server down' | 'answers late' | 'answers lost';
export type Person = 'Robin Hartwell' | 'Ada Merriweather';

/** So she hears that what she has done on one device has given way to another. */
const word = /(another|other) device\b/;

const deedsIn = (tiles: readonly { x: number }[] = []): number[] => tiles.map(({ x }) => x - beyond).filter((deed) => deed > 0);
const deedsOf = ({ game_state }: { game_state: string | object }): number[] =>
  deedsIn((typeof game_state === 'string' ? JSON.parse(game_state) : game_state).tiles_roads);
const without = (deeds: readonly number[], others: readonly number[]) => deeds.filter((deed) => !others.includes(deed));

interface Device {
  player: Player;
  /** What she had done in the game that she saw here last. */
  deeds: number[];
  /** What the saves hold that the server has sent since then: all, and the last one that isn't this device's. */
  heard: number[];
  other: number[];
  /** Since then she has read that something gives way. */
  isTold: boolean;
}

let owners = 0;

/** Somebody who plays on several phones, alone or in turn with a friend. She notes in `faults` what disappears though nobody has asked or told her. */
export class Owner {
  readonly faults: string[] = [];
  private readonly id = `${process.pid}${String(++owners).padStart(5, '0')}`;
  private readonly people: Record<string, Person> = { [`${this.id}1`]: 'Robin Hartwell', [`${this.id}2`]: 'Ada Merriweather' };
  private readonly devices: Device[] = [];
  private now = 0;
  private line: Line = 'good';
  /** Who plays now; nobody signs in otherwise. */
  private person?: Person = 'Robin Hartwell';
  private keeps: 'this' | 'other' = 'this';
  private count = 0;
  /** What she has agreed to lose, or read about. */
  private readonly givenUp: number[] = [];
  /** What each person has done or found on a device when she signed in. */
  private readonly theirs = new Map<string, number[]>();

  private constructor(private readonly server: string) {}

  /** She has begun on the first device. */
  static async begin(server: string, seed = 7): Promise<Owner> {
    const owner = new Owner(server);
    const record = Object.assign(newcomer(), { diamonds: 0, entered_map_once: true });
    const device = owner.device(0);
    device.player = await openGame({ ...device.player.device, record, server: { address: server }, seed });
    line.bring = (...answer) => owner.bring(...answer);
    await owner.play();
    return owner;
  }

  // --- What she does

  /** Does something in her valley, which the device keeps. */
  async build(): Promise<void> {
    await this.arrive();
    this.act();
  }

  /** Wins a star in a scene, which the server hears of at once. */
  async play(): Promise<void> {
    await this.arrive();
    const { config, syncApiManager } = this.game;
    this.act(() => {
      const step = Math.min(11, 2 * (config.progress_scene - 1) + Number(config.progress_percent > 50) + 1);
      const [scene, percent] = [Math.floor(step / 2) + 1, step % 2 ? 100 : 50];
      Object.assign(config, { progress_chapter: 1, progress_scene: scene, progress_percent: percent, stars: config.stars + 1 });
      Object.assign(row(row(config.global.chapters, 1).levels, scene), { progress: percent / 100, locked: false });
    });
    syncApiManager.upload();
  }

  /** Lays the device aside. What she does next brings her back to it, unless she opens another. */
  async putAside(): Promise<void> {
    this.player.hide();
    await this.player.pass(80);
  }

  /** Opens the game on a device and looks around. Where one was open and not put aside, it ends without a word. */
  async open(device: number): Promise<void> {
    await this.start(device);
    await this.arrive();
  }

  /** Opens the game on a device. What she does next may come before she is there. */
  async start(device: number): Promise<void> {
    this.now = device;
    await this.device(device).player.restart();
  }

  async signIn(person: Person): Promise<void> {
    await this.arrive();
    this.person = person;
    if (this.game.config.facebook_user_id) return;
    this.openSettings();
    await this.player.press('settings_panel_btn_connect');
    await this.reply();
  }

  async signOut(): Promise<void> {
    await this.arrive();
    this.person = undefined;
    if (!this.game.config.facebook_user_id) return;
    this.openSettings();
    await this.player.press('settings_panel_btn_logout');
    await this.reply();
  }

  /** From now on she keeps this device's save, or the other one. When she is being asked, she says so. */
  async choose(keeps: 'this' | 'other'): Promise<void> {
    this.keeps = keeps;
    if (this.player.canPress('popup_gamesync_btn_local')) await this.reply();
  }

  async setLine(state: Line): Promise<void> {
    this.line = state;
    line.server = state === 'server down' ? '' : this.server;
    setOnline(state !== 'broken');
  }

  async pass(milliseconds: number): Promise<void> {
    await this.player.pass(milliseconds);
  }

  /** Looks after everything once more, with a good line, and then on a new phone of each person. */
  async lookThrough(): Promise<void> {
    await this.setLine('good');
    for (const at of [...this.devices.keys(), ...this.devices.keys()]) await this.visit(at);
    this.keeps = 'other';
    for (const [id, deeds] of this.theirs) {
      this.person = this.people[id];
      const at = this.devices.length;
      this.device(at).deeds = deeds;
      await this.visit(at);
    }
  }

  private async visit(device: number): Promise<void> {
    if (!this.devices[device]) return;
    await this.putAside();
    await this.open(device);
    await this.pass(2000);
    await this.arrive();
  }

  // --- What she sees

  private get player(): Player {
    return this.devices[this.now].player;
  }

  private get game() {
    return this.player.game;
  }

  private get deeds(): number[] {
    return deedsIn(this.game.config.global.tiles);
  }

  private device(at: number): Device {
    const { id, people } = this;
    const device = { kind: at % 2 ? 'ios' : 'android', hasTouch: true, id: `${id}-${at}`, people } as const;
    this.devices[at] ??= { player: new Player(device), deeds: [], heard: [], other: [], isTold: false };
    return this.devices[at];
  }

  /** Comes to her valley, and answers on the way what the game says and asks. */
  private async arrive(): Promise<void> {
    const { player } = this;
    if (document.hidden) player.comeBack();
    for (let waited = 0; waited < 90_000; waited += 500) {
      const { key } = this.game.screens;
      if (await this.reply()) await player.pass(500);
      else if (key === 'map_build') return this.look();
      else if (key === 'splash' || key === 'assetsLoading' || key === 'playedElsewhere') await player.pass(500);
      else await this.enterValley();
    }
    throw new Error(`She doesn't come to her valley. ${player['describe']()}`);
  }

  /** Where she is new, she has seen the beginning elsewhere. */
  private async enterValley(): Promise<void> {
    const { game, player } = this;
    if (!game.first_hog_completed) {
      Object.assign(game.config, { intro_played: true, entered_map_once: true, diamonds: 0 });
      game.config.global.dog_found = true;
    }
    await player.visit('map_build');
  }

  /** Answers what the game says or asks now. False when there is nothing. */
  private async reply(): Promise<boolean> {
    const { player } = this;
    const device = this.devices[this.now];
    const press = (name: string) => player.press(name, -1).catch(passOutOfReach);
    if (player.canPress('pop_up_notification_popup')) {
      device.isTold ||= player.texts.some((text) => word.test(text));
      await press('pop_up_notification_popup');
    } else if (player.canPress('pop_up_confirm_btn_yes')) await press('pop_up_confirm_btn_yes');
    else if (player.canPress('popup_gamesync_btn_local')) await this.keepOne(device);
    else if (player.canPress('popup_facebook_btn_connect')) {
      player.phone.person = this.person ?? 'Cancel';
      if (this.person) this.join(this.person);
      await press(this.person ? 'popup_facebook_btn_connect' : 'popup_facebook_connect_bg_no_reward');
    } else if (player.canPress('btn_cancel2')) await press('btn_cancel2');
    else return false;
    return true;
  }

  private async keepOne({ other, player }: Device): Promise<void> {
    const { deeds } = this;
    if (`${deeds}` === `${other}`) this.tell('she is asked to choose between two saves that hold the same', deeds);
    // Where she has done nothing yet there is nothing to keep.
    const isThis = this.keeps === 'this' && deeds.length > 0;
    this.givenUp.push(...(isThis ? without(other, deeds) : without(deeds, other)));
    await player.press(isThis ? 'popup_gamesync_btn_local' : 'popup_gamesync_btn_server');
    await player.press('pop_up_confirm_btn_yes');
  }

  /** Compares what she finds with what she left. */
  private look(): void {
    const device = this.devices[this.now];
    const { deeds } = this;
    const { diamonds, facebook_user_id } = this.game.config;
    if (device.isTold) this.givenUp.push(...without([...device.deeds, ...device.heard], deeds));
    const lost = without(without(device.deeds, deeds), this.givenUp);
    const isApart = without(deeds, device.deeds).length > 0;
    if (lost.length > 0) this.tell(`what she has done is gone without a word${isApart ? ', for what she did elsewhere' : ''}`, lost);
    if (new Set(deeds).size < deeds.length || Math.floor(diamonds / wage) > deeds.length) this.tell('something is given twice', deeds);
    const alien = facebook_user_id ? without(deeds, this.theirs.get(facebook_user_id) ?? []) : [];
    if (alien.length > 0) this.tell("she has what is another player's", alien);
    Object.assign(device, { deeds, heard: [], isTold: false });
  }

  private tell(fault: string, deeds: readonly number[]): void {
    this.faults.push(`${fault}: ${deeds} on device ${this.now}`);
  }

  // --- What happens

  private act(change?: () => void): void {
    const { game } = this;
    const { global, facebook_user_id }: PlayerRecord = game.config;
    const deed = ++this.count;
    const tile = { item: 'map_shop_group3_item1', name: 'Grass', price: 0, status: 'built', id: 1, x: beyond + deed, y: 900 } as const;
    game.first_hog_completed = true;
    game.purse.earn(
      { diamonds: wage },
      {
        isSecret: true,
        change: () => {
          global.tiles.push({ ...tile, index: global.build_index++ });
          change?.();
        },
      },
    );
    this.devices[this.now].deeds.push(deed);
    this.theirs.get(facebook_user_id)?.push(deed);
  }

  /** What lies on the device becomes hers when she signs in. */
  private join(person: Person): void {
    const id = Object.keys(this.people).find((id) => this.people[id] === person)!;
    this.theirs.set(id, [...new Set([...(this.theirs.get(id) ?? []), ...this.deeds])]);
  }

  private openSettings(): void {
    this.game.screen!.getComponent('settings_panel')!.startComponent();
  }

  /** The server's answers come through here. */
  private async bring(answer: PageResponse, path: string): Promise<PageResponse> {
    if (this.line === 'answers lost') throw new TypeError('The line broke');
    if (this.line === 'answers late') await new Promise((resolve) => setTimeout(resolve, 9000));
    const device = this.devices[this.now];
    const { data } = path.startsWith('/device/read/') && answer.ok ? await answer.json() : { data: [] };
    for (const save of [data].flat()) {
      device.heard.push(...deedsOf(save));
      if (save.device_uid !== device.player.device.id) device.other = deedsOf(save);
    }
    return answer;
  }
}
