/*
 * Builds a pop-up with two ways out: a press on the background cancels, and the button opens the
 * platform's share sheet. Both close the layer before the game goes on through `onEnd`. What was
 * shown and shared is kept in `config.share_data`, where `showShare` notes the showing and
 * `reward` the sharing. After a share, `onEnd` waits until the reward pop-up is claimed.
 */
import { pressable } from '../engine/input/Pressable';
import { Label } from '../engine/Label';
import type { Game } from '../Game';
import { settings } from '../settings';
import { addButton } from '../ui/addButton';
import { addOrvia } from '../ui/addOrvia';
import { addScenery } from '../ui/addScenery';
import { Color } from '../ui/enums';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { addTapHint } from '../ui/popUps/tapAnywhere';
import { tell } from '../ui/popUps/tell';

const failed = 'Sorry, something went wrong. Check your internet connection.';

/** Invites the player to tell her friends of the game, for energy. `onEnd` runs whatever she answers. */
export function showShare(game: Game, onEnd: () => void): void {
  const { config, game_width, game_height, sounds } = game;
  const { config: state, first_reward } = config.share_data;
  // Must read `first_shown` before the next line sets it. From false and false, the first showing
  // leaves `second_shown` false, the second makes it true.
  state.second_shown = state.first_shown;
  state.first_shown = true;
  state.show_second_popup = false;
  sounds.play('show_popup_audio');

  const parent = new PopUpLayer(game);
  const [x, y] = [game_width / 2, game_height / 2];
  const written = { x, fill: Color.ORVIA_BLACK, anchor: 0.5, parent };
  const background = addScenery(game, 'popup_share_popup', parent);
  addOrvia(game, x - 349, parent);
  new Label('Share your game with your friends', { ...written, y: y - 91, size: 30, wrap: 384 });
  new Label(`Get ${first_reward.amount} ${first_reward.name}`, { ...written, y: y - 22, size: 30, wrap: 266 });
  addTapHint(game, parent, 'Tap anywhere to cancel');

  const press = pressable(background);
  press.onDown.add(() => {
    sounds.play('button_clicked_audio');
    parent.destroy();
    onEnd();
  });
  const share = async () => {
    // While the sheet is open, a second press could share twice, or cancel and run `onEnd` early.
    for (const part of [background, button]) pressable(part).enabled = false;
    const { sharing } = game.shell;
    // A closed sheet gives no app's name: nothing was shared, and the offer stays.
    const app = await sharing?.share({ link: settings.share_url }).catch(() => '');
    // Paid before the check below, so she gets it even if the layer has gone meanwhile.
    if (app) reward(game);
    if (parent.destroyed) return;
    parent.destroy();
    if (app) {
      const things = [{ name: `You've got ${first_reward.amount} ${first_reward.name}`, picture: 'popup_buy_energy' }];
      game.show.reward({ title: 'Thank you for sharing!', things }, { onClaim: onEnd });
    } else if (sharing) onEnd();
    else {
      // Reached only where the shell has no `sharing`; a rejected share has become '' and ends
      // like a closed sheet.
      tell(game, failed, onEnd);
    }
  };
  const button = addButton(game, 'popup_share_share_btn', { x, y: y + 148, parent, onPress: () => void share() });
}

/** Once: who has shared isn't asked again. */
function reward({ config, purse }: Game): void {
  const { config: state, first_reward } = config.share_data;
  // A share at the first showing leaves `second_shared` false, as `second_shown` is still false
  // then; at a later one both are true.
  purse.earn(
    { energy: first_reward.amount },
    { change: () => Object.assign(state, { first_shared: true, second_shared: state.second_shown }) },
  );
}
