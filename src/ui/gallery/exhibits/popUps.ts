/*
 * Sample pop-ups for the gallery, each tied to a keyboard key. Building the list opens nothing: an
 * entry only holds a `show` function, which gets the game when its exhibit is to appear and calls
 * the same helpers that real screens can use. The texts, pictures and amounts are fixed samples,
 * and the handlers passed along are empty, so an answer given here sets off no further step of its
 * own.
 */
import { ask } from '../../popUps/ask';
import { inviteToValley } from '../../popUps/inviteToValley';
import { LoaderAnimation } from '../../popUps/LoaderAnimation';
import { Showcase } from '../../popUps/Showcase';
import { showCard } from '../../popUps/showCard';
import { tell } from '../../popUps/tell';
import { TransitionSlide } from '../../TransitionSlide';
import type { Exhibit } from '../Exhibit';

const question = 'Are you sure you want to leave?\nIf you leave the game you will lose the reward.';

/**
 * `openGallery` compares keys exactly and takes the first match, so a key must be unique and its
 * case counts: `i` opens the curtain, while `I` asks the way to the valley.
 */
export const popUps: readonly Exhibit[] = [
  { key: 'a', name: 'question', show: (game) => void ask(game, question, () => {}) },
  { key: 'c', name: 'message', show: (game) => tell(game, 'Not enough rubies.') },
  { key: 'd', name: 'message, finished building', show: (game) => tell(game, 'Congratulations!', undefined, { celebrates: true }) },
  {
    key: 'e',
    name: 'news with picture and character',
    show: (game) =>
      showCard(game, {
        title: 'Construction in progress',
        text: 'Come back when it is finished.',
        picture: 'iso_home2',
        speaker: { picture: 'character1_2' },
        celebrates: true,
      }),
  },
  {
    key: 'f',
    name: 'news in words only',
    show: (game) => showCard(game, { title: 'No Coins', text: "You don't have enough coins." }),
  },
  { key: 'g', name: 'waiting', show: (game) => new LoaderAnimation(game).show('Loading your friends valley. Please wait...') },
  { key: 'i', name: 'curtain, opening', show: (game) => Object.assign(new TransitionSlide(), { game }).create() },
  { key: 'j', name: 'curtain, closing', show: (game) => Object.assign(new TransitionSlide(), { game }).fadeIn('map_build') },
  {
    key: 'H',
    name: 'question about the valley',
    // Passes `canStay`, which the entry under `I` leaves out, so the two together show both forms
    // of the invitation.
    show: (game) => inviteToValley(game, 'Do you want to decorate your valley and collect butterflies?', () => {}, { canStay: true }),
  },
  {
    key: 'I',
    name: 'way to the valley',
    show: (game) => inviteToValley(game, "Not enough butterflies.\nLet's decorate the valley and collect butterflies.", () => {}),
  },
  {
    key: 'J',
    name: 'something found',
    // Constructing the `Showcase` is all it takes to show it; `void` drops the instance, so the
    // function returns nothing.
    show: (game) =>
      void new Showcase(game, { title: 'You have found', things: [{ name: 'A House', picture: 'iso_home2' }], onShown: () => {} }),
  },
  {
    key: 'W',
    name: 'several things bought',
    show: (game) => {
      // The amounts are only words in the names; no number is handed on that could be added to a
      // balance.
      const things = [
        { name: '200 Coins', picture: 'popup_buy_coins' },
        { name: '20 Rubies', picture: 'popup_buy_diamonds' },
        { name: '50 Plays', picture: 'icon_energized_big' },
      ];
      game.show.reward({ title: 'Thank you for your purchase!', things }, { onClaim: () => {} });
    },
  },
];
