import '@fontsource/acme';
import '@fontsource/kalam';
import { createGame, type Game } from './Game';
import { addScreens } from './manifest';
import { openShell } from './platform/openShell';
import { defaultRecord } from './record';
import { settings } from './settings';

declare global {
  interface Window {
    /** The running game, for tests and support. */
    game?: Game;
  }
}

/** Text drawn before its face has come would stay in the wrong one. */
const fonts = Promise.all(['Acme', 'Kalam'].map((name) => document.fonts.load(`20px ${name}`)));
const [shell] = await Promise.all([openShell({ appVersion: settings.appVersion }), fonts]);

const record = defaultRecord();
record.device = shell.device.kind;
const game = createGame(shell, record as Game['config']);
await game.begin(document.getElementById('game')!);
addScreens(game);
window.game = game;
// The kit's gallery, for developers: no build that players get contains it.
if (import.meta.env.DEV && location.search.includes('gallery')) (await import('./ui/gallery/openGallery')).openGallery(game);
else game.screens.start('boot');
