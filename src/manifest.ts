/*
 * Ties the screen keys to the objects that run them. The table holds functions, so nothing is
 * built when the module loads; addScreens calls them one after the other and hands the results to
 * the game's screen manager. It also installs the two rules for changing screens: wayTo may put
 * the loading screen in front, and a failure leads to the detour. It has to run before the first
 * screen starts, as main.ts does it.
 */
import { ClosedValley } from './ClosedValley';
import type { Game, ScreenKey } from './Game';
import type { GameState } from './GameState';
import { AssetsLoadingFull } from './loading/AssetsLoadingFull';
import { Detour } from './loading/Detour';
import { PackageLoadingFull } from './loading/downloads/PackageLoadingFull';
import { UpdateDownloader } from './loading/downloads/UpdateDownloader';
import { UpdateLoading } from './loading/downloads/UpdateLoading';
import { wayTo } from './loading/wayTo';
import { PlainScreen } from './PlainScreen';
import { ComboBar } from './scene/bars/ComboBar';
import { GuiTopHogMobilna } from './scene/bars/GuiTopHogMobilna';
import { TimerDisplay } from './scene/bars/TimerDisplay';
import { HogSets } from './scene/HogSets';
import { LevelState } from './scene/LevelState';
import { PopUpEndOfSceneMobilna } from './scene/PopUpEndOfSceneMobilna';
import { Sequencer } from './scene/Sequencer';
import { SettingsPanel } from './social/SettingsPanel';
import { Boot } from './startup/Boot';
import { Loading } from './startup/Loading';
import { PlayedElsewhere } from './startup/PlayedElsewhere';
import { Splash } from './startup/splash/Splash';
import { CutsceneVideo } from './story/CutsceneVideo';
import { GuiTopMobilna } from './story/GuiTopMobilna';
import { SceneSelectMobilna } from './story/SceneSelectMobilna';
import { TransitionSlide } from './ui/TransitionSlide';
import { WalkthroughStep } from './ui/walkthrough/WalkthroughStep';

/** Every screen of the game, with the components that each is made of, in the order in which these get their hooks. */
const screens: Record<ScreenKey, () => GameState> = {
  boot: () => new Boot(),
  loading: () => new Loading(),
  splash: () => new Splash(),
  playedElsewhere: () => new PlayedElsewhere(),
  assetsLoading: () => new AssetsLoadingFull(),
  packageLoading: () => new PackageLoadingFull(),
  updateDownloader: () => new UpdateDownloader(),
  updateLoading: () => new UpdateLoading(),
  detour: () => new Detour(),
  memoryRoom: () => new PlainScreen('The memory room'),
  movieReel: () => new PlainScreen('The cinema'),
  friendMap: () => new PlainScreen("Your friends' valley"),
  cutscene_intro_video: () => new CutsceneVideo().addComponent('transition', new TransitionSlide()),
  map_build: () => new ClosedValley(),
  ranch: () => new PlainScreen('The ranch'),
  funhouse: () => new PlainScreen('The fun house'),
  // The bar is made first because the screen needs the same object twice: in its constructor and
  // as its component gui_top.
  level_select: () => {
    const top = new GuiTopMobilna();
    return new SceneSelectMobilna({ previousState: 'map_build' }, top)
      .addComponent('gui_top', top)
      .addComponent('walkthrough', new WalkthroughStep())
      .addComponent('transition', new TransitionSlide());
  },
  // The sequencer finds its partners by name: 'hog_sets' and 'popup_end_level' must stay equal to
  // the names under which those components are added here.
  chapter1_level1: () =>
    new LevelState({ nextState: 'level_select' })
      .addComponent('hog_sets', new HogSets())
      .addComponent('gui_top', new GuiTopHogMobilna())
      .addComponent('timer_display', new TimerDisplay(88, 30))
      .addComponent('combo_bar', new ComboBar(512, 30))
      .addComponent('settings_panel', new SettingsPanel())
      .addComponent('popup_end_level', new PopUpEndOfSceneMobilna())
      .addComponent('sequencer', new Sequencer('hog_sets', 'popup_end_level'))
      .addComponent('walkthrough', new WalkthroughStep())
      .addComponent('transition', new TransitionSlide()),
};

export function addScreens(game: Game): void {
  // Builds one object for each key, which serves all visits to that screen. Object.entries widens
  // the keys to plain strings, hence the cast.
  for (const [key, make] of Object.entries(screens)) game.screens.add(key as ScreenKey, make());
  // Asked for level_select while its pictures are missing, for example, this answers
  // assetsLoading.
  game.screens.wayTo = (key) => wayTo(key, game);
  game.screens.failed.add((key) => {
    // A detour that fails must not start itself again, which could go on without end.
    if (key === 'detour') return;
    // Noted before the detour starts, so that the failed screen's key is already there when it
    // runs.
    game.failedScreen = key;
    game.screens.start('detour');
  });
}
