/*
 * Puts the valley's buttons on the goods bar: where each one stands, what a press opens and when
 * it carries a mark. The list depends on the record and the device at the moment doors runs, so
 * album, mailbox, dog and camera may be left out of it. Presses that concern the map or the
 * buildings go through the current screen, which must be a Valley. Later refresh and updateAvatar
 * change the pictures of the dog and the profile, and find those buttons by their names without
 * the number at the end.
 */
import type { Group } from '../engine/Group';
import { scaled } from '../engine/positions';
import type { Game } from '../Game';
import { go } from '../loading/go';
import { portraitKey } from '../loading/portrait';
import { row } from '../record';
import { hasChallenges } from '../record/dailyChallenges';
import { materials } from '../record/goods';
import { unread } from '../record/mail';
import { addPhoto } from '../ui/topBar/addPhoto';
import type { BarButtonOptions } from '../ui/topBar/BarButton';
import { GoodsBar } from '../ui/topBar/GoodsBar';
import { settingsButton } from '../ui/topBar/settingsButton';
import type { Valley } from './Valley';

/** Marks of the round buttons at the left edge. */
const atRound = { x: 19, y: 22 };
/**
 * The stars hang on this too, 40 lower, at 60, 98: moving the profile moves both.
 */
const profileAt = { x: 60, y: 58 };

const moods = 3;
const dogButton = 'gui_top_mapmobilna_btn_avatar';
/**
 * Splits mood points from 0 to 100 into three pictures: up to 33 gives 1, 34 (1.02, rounded up) to
 * 66 gives 2, and 67 to 100 gives 3. A mood of 0 would give 0, so 1 is the least.
 */
const dogPicture = (mood: number): string => `${dogButton}${Math.max(1, Math.ceil((mood * moods) / 100))}`;

/** The doors of the valley. */
function doors(game: Game): BarButtonOptions[] {
  // The presses below keep this screen, so doors has to run while the valley is the game's screen.
  const { config, screen, show } = game;
  const { global } = config;
  const below = (x: number) => scaled(game, x, 518.5);
  // Decides two things: whether the album has a button, and where the boxes go. The album takes
  // 861, and the boxes then move to 758.
  const hasAlbum = row(global.stamp_group, 1).copies > 0;
  return [
    settingsButton(game),
    {
      picture: 'gui_top_mapmobilna_level_select',
      ...below(58),
      onPress: () => go(game, 'level_select'),
    },
    {
      picture: 'gui_top_mapmobilna_btn_buildings_shop',
      ...below(965),
      onPress: () => (screen as Valley).buildings.openShop(),
      mark: () => game.new_building_available,
    },
    {
      picture: 'gui_top_mapmobilna_btn_surprise_box',
      ...below(hasAlbum ? 758 : 861),
      onPress: () => (screen as Valley).openBoxes(),
      mark: () => config.surprise_boxes,
      isThere: () => config.surprise_boxes > 0,
      takes: ['surprise_boxes'],
    },
    {
      picture: `gui_top_mapmobilna_btn_profile${global.your_avatar}`,
      ...profileAt,
      onPress: () => show.profile(),
      takes: [...materials, 'maps'],
    },
    {
      picture: 'gui_top_mapmobilna_btn_challenges',
      x: 60,
      y: 295,
      onPress: () => show.challenges(),
      mark: () => hasChallenges(config),
      markAt: atRound,
    },
    ...(hasAlbum ? [album(game)] : []),
    ...(global.dog_found ? [mailbox(game), dog(game)] : []),
    ...(game.shell.device.kind === 'desktop' ? [] : [camera(game)]),
  ];
}

/**
 * Looked up at each call, so an album that closes when the bar is gone refreshes nothing.
 */
const bar = (game: Game) => game.screen?.getComponent('gui_top') as ValleyBar | null;

const album = (game: Game): BarButtonOptions => ({
  picture: 'gui_top_mapmobilna_btn_collection',
  ...scaled(game, 861, 518.5),
  onPress: () => game.show.album(() => bar(game)?.refresh()),
  mark: () => game.config.global.collection_seen !== '',
});

const mailbox = (game: Game): BarButtonOptions => ({
  picture: 'gui_top_mapmobilna_btn_messages',
  x: 60,
  y: 224.5,
  onPress: () => game.show.mailbox(),
  mark: () => unread(game.config),
  markAt: atRound,
});

const dog = (game: Game): BarButtonOptions => ({
  picture: dogPicture(game.config.mood_points),
  x: 60,
  y: 154.5,
  onPress: () => game.show.dogShop(),
  mark: () => game.new_pet_item_available,
  markAt: atRound,
});

const camera = (game: Game): BarButtonOptions => ({
  picture: 'gui_top_mapmobilna_btn_camera',
  x: 990 * game.resolution_coef_x,
  y: 290,
  onPress() {
    // What is selected on the map is let go before photo mode opens.
    (game.screen as Valley).map.selection.release();
    game.show.photoMode();
  },
});

/** What the player owns, and the doors to all that there is to do in her valley. */
export class ValleyBar extends GoodsBar {
  /**
   * Her photo on the profile button; undefined while one of the game's own pictures is shown.
   */
  private photo?: Group;

  constructor() {
    super({
      flight: { per: 1, most: 5, milliseconds: 2000 },
      buttons: doors,
      help: { page: 'valley' },
      stars: { x: profileAt.x, y: profileAt.y + 40 },
    });
  }

  override preload(): void {
    super.preload();
    const { game, group: parent } = this;
    const { config } = game;
    const isDesktop = game.shell.device.kind === 'desktop';
    // Off the desktop the camera button stands at this edge at 290, so the offer goes down to 363.
    game.show.offerButton({ x: 968 * game.resolution_coef_x, y: isDesktop ? 298 : 363, parent });
    // Without the photo in the cache the button keeps the picture that doors gave it.
    if (config.global.usingFacebookPicture && game.cache.has(portraitKey)) this.updateAvatar(portraitKey);
    game.updateNotification.addUntilGone(() => this.refresh(), parent);
  }

  override refresh(): void {
    super.refresh();
    // The dog looks as he feels.
    this.button(dogButton)?.show(dogPicture(this.game.config.mood_points));
  }

  /** Shows another picture of the player: one of the game's own, or her photo. */
  updateAvatar(picture: string): void {
    const button = this.button('gui_top_mapmobilna_btn_profile');
    if (!button) return;
    // Goes whatever comes next: otherwise it would cover the new picture or lie beneath a second
    // photo.
    this.photo?.destroy();
    this.photo = undefined;
    if (picture !== portraitKey) {
      button.show(picture);
      return;
    }
    button.show('gui_top_mapmobilna_btn_profilefb');
    this.photo = addPhoto(picture, button);
  }
}
