import story from '../../../content/story/texts.json';
import { tutorialSteps } from '../tables/tutorialSteps';
import type { GlobalRecord, HookRecord, HookRoute, WalkthroughKey, WalkthroughStepRecord } from '../types';
import { withOwn } from './own';

const hook = (id: number, popUp: HookRoute | ''): HookRecord => ({ id, canceled: 0, popUp });
const sceneHook = (id: number, popUp: HookRoute | ''): HookRecord => ({ ...hook(id, popUp), shownOnLevel: null });

const hooks = (): HookRecord[] => [
  sceneHook(0.1, 'buyEnergy'),
  sceneHook(0.2, 'buyCoins'),
  sceneHook(0.3, ''),
  hook(1, 'homeBuilding'),
  hook(2, 'stableBuilding'),
  hook(2.1, 'hippodromeBuilding'),
  hook(2.2, 'horseSelection'),
  hook(2.3, 'runch_state'),
  hook(2.4, 'runch_reward'),
  hook(2.5, 'horse_event'),
  hook(3, 'lakeBuilding'),
  hook(3.1, 'airportBuilding'),
];

/** What the player is told and led to. Her own is how far she has come with it. */
export function checkGuidance({
  hookArray,
  gardener,
}: Partial<GlobalRecord>): Pick<GlobalRecord, 'hookArray' | 'gardener' | 'remindPopUps'> {
  const known = (id: number) => hookArray?.find((hook) => hook?.id === id);
  return {
    hookArray: hooks().map((hook) => withOwn(hook, known(hook.id), ['canceled', 'shownOnLevel'])),
    gardener: withOwn({ next_appearing_stars: 0, texts: [...story.gardener] }, gardener, ['next_appearing_stars']),
    remindPopUps: [1, 2, 3].map((id) => ({ name: `name ${id}`, id })),
  };
}

/** The steps of the tutorial, and which of them were shown. The first versions saved one of these marks as a bare flag. */
export function checkTutorial(
  saved: { [key in WalkthroughKey]?: WalkthroughStepRecord | boolean },
): Record<WalkthroughKey, WalkthroughStepRecord> {
  const steps = tutorialSteps();
  for (const [key, step] of Object.entries(steps) as [WalkthroughKey, WalkthroughStepRecord][]) {
    const known = saved[key];
    step.pass = typeof known === 'boolean' ? known : (known?.pass ?? false);
  }
  return steps;
}
