import type { PlayerRecord } from '../src/record';
import { firstScenePlayed } from '../src/record/tables/startArea';
import { line, newcomer, openGame, passOutOfReach, setOnline } from '.';
import { deedsIn, deedsOf, leaveMark, passLessons, wage, winStar } from './deedMarks';
import type { PageResponse } from './line';
import { Memory, Sight, without } from './Memory';
import { Player } from './Player';

type Line = 'good' | 'broken' | 'server down' | 'answers late' | 'answers lost';
export type Person = 'Robin Hartwell' | 'Ada Merriweather';

/** So she hears that what she has done on one device has given way to another. */
const word = /(another|other) device\b/;
/** By these she answers a question, or sends away what has come up. */
const answers = /gamesync_btn|facebook_btn_connect|btn_yes|btn_claim|notification_popup/;
/** By these she closes what she has opened. What the game wants to ask then waits for that. */
const closers = /btn_cancel/;

interface Device {
  player: Player;
  sight: Sight;
}

let owners = 0;

/** Somebody who plays on several phones, alone or in turn with a friend, and remembers what she has done. */
export class Owner {
  /** Who plays now, and signs in where the game offers it. */
  person?: Person = 'Robin Hartwell';
  private readonly memory = new Memory();
  private readonly id = `${process.pid}${String(++owners).padStart(5, '0')}`;
  private readonly people: Record<string, Person> = { [`${this.id}1`]: 'Robin Hartwell', [`${this.id}2`]: 'Ada Merriweather' };
  private readonly devices: Device[] = [];
  private now = 0;
  private line: Line = 'good';
  private keeps: 'this' | 'other' = 'this';

  private constructor(private readonly server: string) {}

  /** She has begun on the first device. */
  static async begin(server: string, seed = 7): Promise<Owner> {
    const owner = new Owner(server);
    const record = newcomer();
    passLessons(record);
    const device = owner.device(0);
    device.player = await openGame({ ...device.player.device, record, server: { address: server }, seed });
    line.bring = (...answer) => owner.bring(...answer);
    await owner.play();
    return owner;
  }

  /** What has disappeared though she was neither asked nor told, and the like. */
  get faults(): readonly string[] {
    return this.memory.faults;
  }

  /** What she has done of the game before her, by number. */
  get deeds(): number[] {
    return deedsIn(this.game.config.global.tiles);
  }

  // --- What she does

  /** Does something in her valley, which the device keeps. Nobody can before the first scene. */
  async build(): Promise<void> {
    await this.arrive();
    if (firstScenePlayed(this.game.config)) this.act();
  }

  /** Wins a star in a scene, which the server hears of at once. */
  async play(): Promise<void> {
    await this.arrive();
    this.act(winStar);
    this.game.syncApiManager.upload();
  }

  /** Does something at once, whatever the game says or asks. */
  act(change?: (record: PlayerRecord) => void): void {
    const { account, game, memory, sight } = this;
    const deed = memory.add(sight, account);
    game.first_hog_completed = true;
    game.purse.earn(wage, {
      change: () => {
        leaveMark(game.config, deed);
        change?.(game.config);
      },
    });
  }

  /** Lays the device aside. What she does next brings her back to it, unless she opens another. */
  async putAside(): Promise<void> {
    this.player.hide();
    await this.player.pass(80);
  }

  /** Does something else for some minutes. */
  async leave(): Promise<void> {
    await this.player.leave(300_000);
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

  /** Signs in, and leaves the settings open. */
  async signIn(person: Person): Promise<void> {
    this.person = person;
    await this.arrive(true);
    if (this.account) return;
    this.openSettings();
    await this.player.press('settings_panel_btn_connect');
    await this.reply();
  }

  async signOut(): Promise<void> {
    this.person = undefined;
    await this.arrive(true);
    if (!this.account) return;
    this.openSettings();
    await this.player.press('settings_panel_btn_logout');
    await this.reply();
  }

  /** From now on she keeps this device's save when she is asked, or the other one. She closes what is open, and may be asked at once. */
  async choose(keeps: 'this' | 'other'): Promise<void> {
    this.keeps = keeps;
    this.takeUp();
    await this.reply(closers);
    await this.pass(500);
    await this.reply();
  }

  async setLine(state: Line): Promise<void> {
    this.line = state;
    line.server = state === 'server down' ? '' : this.server;
    setOnline(state !== 'broken');
  }

  async pass(milliseconds: number): Promise<void> {
    await this.player.pass(milliseconds);
  }

  /** With a good line she looks at each device until nothing changes any more, and then for what no device has on a new one of each person. */
  async lookThrough(): Promise<void> {
    await this.setLine('good');
    this.person = undefined;
    await this.arrive(true);
    await this.pass(10_000);
    for (const at of [...this.devices.keys(), ...this.devices.keys()]) await this.visit(at);
    const standing = this.devices.flatMap(({ sight }) => sight.deeds);
    this.keeps = 'other';
    for (const [account, person] of Object.entries(this.people)) {
      const { deeds } = this.memory.of(account);
      if (deeds.length === 0) continue;
      const at = this.devices.length;
      this.device(at).sight.deeds = without(deeds, standing);
      this.person = person;
      await this.visit(at);
    }
    this.memory.conclude(standing);
  }

  private async visit(device: number): Promise<void> {
    if (!this.devices[device]) return;
    await this.putAside();
    await this.open(device);
    await this.pass(2000);
    await this.arrive(true);
  }

  // --- What she sees

  private get player(): Player {
    return this.devices[this.now].player;
  }

  private get game() {
    return this.player.game;
  }

  private get sight(): Sight {
    return this.devices[this.now].sight;
  }

  /** Of who is signed in here. */
  private get account(): string {
    return this.game.config.facebook_user_id;
  }

  private device(at: number): Device {
    const { id, people } = this;
    const device = { kind: at % 2 ? 'ios' : 'android', hasTouch: true, id: `${id}-${at}`, people } as const;
    this.devices[at] ??= { player: new Player(device), sight: new Sight() };
    return this.devices[at];
  }

  /** The device that she had put aside. */
  private takeUp(): void {
    if (document.hidden) this.player.comeBack();
  }

  /** Comes to her valley, answers on the way what the game says and asks, and looks what is there. */
  private async arrive(closesAll = false): Promise<void> {
    const { player } = this;
    this.takeUp();
    for (let waited = 0; waited < 90_000; waited += 500) {
      const { key } = this.game.screens;
      if ((await this.reply()) || (closesAll && (await this.reply(closers)))) await player.pass(500);
      else if (player.sees('Please wait...') || key === 'splash' || key === 'assetsLoading' || key === 'playedElsewhere')
        await player.pass(500);
      else if (key === 'map_build') return this.look();
      else {
        if (!firstScenePlayed(this.game.config)) passLessons(this.game.config);
        await player.visit('map_build');
      }
    }
    throw new Error(`She doesn't come to her valley. ${player['describe']()}`);
  }

  private look(): void {
    const { account, deeds, game, memory, sight } = this;
    memory.compare(sight, account, deeds);
    const { diamonds, global } = game.config;
    if (Math.floor(diamonds / wage.diamonds) !== deeds.length) memory.note("her rubies don't fit her deeds", [diamonds, ...deeds]);
    const letters = global.activeMessages.map(({ index }) => index);
    if (new Set(letters).size < letters.length) memory.note('a letter is there twice', letters);
  }

  /** Answers what the game says or asks now. False when there is nothing. */
  private async reply(by = answers): Promise<boolean> {
    const { player } = this;
    const name = player.targets.findLast(({ name }) => by.test(name))?.name;
    if (!name) return false;
    if (name.includes('gamesync')) await this.keepOne();
    else if (name.includes('facebook')) await this.introduce();
    else await this.read(name).catch(passOutOfReach);
    return true;
  }

  /** Reads what has come up as soon as it stands still, and sends it away. */
  private async read(name: string): Promise<void> {
    const { player } = this;
    await player.find(name, -1);
    this.sight.isTold ||= player.texts.some((text) => word.test(text));
    await player.press(name, -1);
  }

  /** What lies on the device becomes hers when she signs in. */
  private async introduce(): Promise<void> {
    const { deeds, person, player } = this;
    player.phone.person = person ?? 'Cancel';
    await player.press(person ? 'popup_facebook_btn_connect' : 'popup_facebook_connect_bg_no_reward');
    await player.pass(100);
    // Without a line nobody can, and a phone may still know who it was before.
    if (this.account) this.memory.of(this.account).deeds.push(...deeds);
  }

  private async keepOne(): Promise<void> {
    const { account, deeds, memory, player, sight } = this;
    // Where she has done nothing yet there is nothing to keep, unless the other save can't be had.
    const keepsOwn = sight.hasChosen || (this.keeps === 'this' && deeds.length > 0);
    memory.choose(sight, account, deeds, keepsOwn);
    await player.press(keepsOwn ? 'popup_gamesync_btn_local' : 'popup_gamesync_btn_server');
    await player.press('pop_up_confirm_btn_yes');
  }

  private openSettings(): void {
    this.game.screen!.getComponent('settings_panel')!.startComponent();
  }

  // --- What happens

  /** The server's answers come through here. */
  private async bring(answer: PageResponse, path: string, body: unknown): Promise<PageResponse> {
    const { game, memory, player, sight } = this;
    if (path === '/backup/create' && answer.ok) memory.backups.push(...deedsOf(JSON.parse(body as string)));
    if (this.line === 'answers lost') throw new TypeError('The line broke');
    if (this.line === 'answers late') await new Promise((resolve) => setTimeout(resolve, 9000));
    if (!path.startsWith('/device/read/') || !answer.ok) return answer;
    for (const save of [(await answer.json()).data].flat()) {
      const deeds = deedsOf(save);
      sight.heard = [...sight.heard, ...deeds];
      // At the start, what the server keeps for the device itself can be another save, too, but not when both accounts are read.
      const isOwn = save.device_uid === player.device.id && (path.includes('/user/') || game.screens.key !== 'splash');
      if (!isOwn) sight.other = deeds;
    }
    return answer;
  }
}
