// PixiJS makes code out of texts, which this page forbids; with this it doesn't.
import 'pixi.js/unsafe-eval';
import '@fontsource/acme';
import '@fontsource/kalam';
import './circumflex.css';
import { createGame, type Game } from './Game';
import { assetSets } from './loading/sets';
import { answerWithin } from './platform/answerWithin';
import type { HostingPageSdk } from './platform/browser/HostingPageNetwork';
import { openShell } from './platform/openShell';
import { addScreens, openRooms } from './rooms';
import { settings } from './settings';
import { IdGenerator } from './social/IdGenerator';
import { newPlayer } from './startup/newPlayer';
import { readDeviceId } from './startup/readDeviceId';

declare global {
  interface Window {
    /** The running game, for tests and support. */
    game?: Game;
    /** The social network, when the game is shown inside its page. */
    FB?: HostingPageSdk;
  }
}

/** Text drawn before its face has come stays in the wrong one, so the game waits for them, though not for ever. */
const fontPatience = 10_000;
const fonts = answerWithin(fontPatience, Promise.all(['Acme', 'Kalam'].map((name) => document.fonts.load(`20px ${name}`, 'eê'))));

const { advert_units, appVersion, device_id_file, social_app, social_pages } = settings;
const isInSocialPage = social_pages.some((address) => location.href.includes(address));
const shell = await openShell({
  appVersion,
  deviceId: device_id_file && (await readDeviceId(device_id_file)),
  hostingPage: isInSocialPage ? window.FB : undefined,
  advertUnits: advert_units,
  socialApp: social_app,
});
const player = newPlayer(shell.device);
const game = createGame(shell, player);
// Until PixiJS has begun, the line would be idle.
void game.packages?.fetchAhead(assetSets.boot);
player.salt_id = (await new IdGenerator(shell.device.id).generate()) ?? '';

openRooms(game);
await Promise.all([game.begin(document.getElementById('game')!), fonts]);
addScreens(game);
window.game = game;
// The kit's gallery, for developers: no build that players get contains it.
if (import.meta.env.DEV && location.search.includes('gallery')) {
  document.getElementById('splash')?.remove();
  (await import('./ui/gallery/openGallery')).openGallery(game);
} else game.screens.start('boot');
