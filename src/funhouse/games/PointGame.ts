import type { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { addButton } from '../../ui/addButton';
import { MiniGame } from './MiniGame';
import { PointCount } from './PointCount';

/** A game that is won by points, on a board that can be dealt anew at any time. */
export abstract class PointGame extends MiniGame {
  protected readonly count: PointCount;
  protected readonly btn_reshuffle: Picture;

  constructor(game: Game, id: number) {
    super(game, id);
    const { game_height: height, game_width: width } = game;
    this.count = this.addChild(new PointCount(game, { x: width / 2, y: 55, size: 30, anchor: 0.5 }));
    const place = { x: 92, y: height - 186, parent: this };
    this.btn_reshuffle = addButton(game, 'mahjongg_btn_reshuffle', {
      ...place,
      sound: 'hint_click_sound',
      onPress: () => this.reshuffle(),
    });
  }

  protected abstract reshuffle(): void;
}
