import { LoaderAnimation } from '../../popUps/LoaderAnimation';
import { PopUpConfirm } from '../../popUps/PopUpConfirm';
import { PopUpConfirmDecorate } from '../../popUps/PopUpConfirmDecorate';
import { PopUpNotification } from '../../popUps/PopUpNotification';
import { PopupGoToValley } from '../../popUps/PopupGoToValley';
import { Showcase } from '../../popUps/Showcase';
import { showCard } from '../../popUps/showCard';
import { TransitionSlide } from '../../TransitionSlide';
import type { Exhibit } from '../Exhibit';

const question = 'Are you sure you want to leave?\nIf you leave the game you will lose the reward.';

export const popUps: readonly Exhibit[] = [
  { key: 'a', name: 'question', show: (game) => new PopUpConfirm().show(question, game) },
  {
    key: 'b',
    name: 'question, Yes only',
    show: (game) => new PopUpConfirm().show('Are you sure?\nThe other save will be lost.', game, true),
  },
  { key: 'c', name: 'message', show: (game) => new PopUpNotification().show('Not enough rubies.', game) },
  { key: 'd', name: 'message, finished building', show: (game) => new PopUpNotification().show('Congratulations!', game, true) },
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
  {
    key: 'h',
    name: 'waiting has failed',
    show: (game) => new LoaderAnimation(game).showError('No internet connection, please connect to the internet'),
  },
  { key: 'i', name: 'curtain, opening', show: (game) => Object.assign(new TransitionSlide(), { game }).create() },
  { key: 'j', name: 'curtain, closing', show: (game) => Object.assign(new TransitionSlide(), { game }).fadeIn('map_build') },
  {
    key: 'H',
    name: 'question about the valley',
    show: (game) => new PopUpConfirmDecorate().show('Do you want to decorate your valley and collect butterflies?', game),
  },
  {
    key: 'I',
    name: 'way to the valley',
    show: (game) => new PopupGoToValley().show("Not enough butterflies.\nLet's decorate the valley and collect butterflies.", game),
  },
  {
    key: 'J',
    name: 'something found',
    show: (game) =>
      void new Showcase(game, { title: 'You have found', things: [{ name: 'A House', picture: 'iso_home2' }], onShown: () => {} }),
  },
  {
    key: 'W',
    name: 'several things bought',
    show: (game) => {
      const things = [
        { name: '200 Coins', picture: 'popup_buy_coins' },
        { name: '20 Rubies', picture: 'popup_buy_diamonds' },
        { name: '50 Plays', picture: 'icon_energized_big' },
      ];
      game.show.reward({ title: 'Thank you for your purchase!', things }, { onClaim: () => {} });
    },
  },
];
