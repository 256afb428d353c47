/*
 * Draws what cards with a price have in common and gives subclasses the parts for the rest:
 * further values and texts, a buy button, and pop-ups to ask and to tell. Nothing is paid here;
 * the subclass decides in its tap handler what buying means. Places are counted from the card's
 * middle, with the name near the top and the button near the bottom.
 */
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { addButton } from '../addButton';
import { Color } from '../enums';
import { PopUpConfirm } from '../popUps/PopUpConfirm';
import { PopUpNotification } from '../popUps/PopUpNotification';
import { resizePicture } from '../resizePic';
import { Card } from './Card';

export interface StoreItem {
  ID: number;
  name: string;
  graphics: string;
  price: number;
  paymentMethod: 'coins' | 'diamond';
}

export const buttonPlace = { x: 0, y: 197 };

/** A card that sells something: its name, its picture and its price. */
export abstract class StoreCard<Item extends StoreItem> extends Card {
  constructor(
    game: Game,
    readonly item: Item,
    frame = 'mapSB_frame',
  ) {
    super(game, frame);
    new Label(item.name, { y: -202, size: 34, fill: '#fff6e3', anchor: 0.5, parent: this }).fitInto(250);
    // Without the picture in the cache the card is still made, just with that space empty.
    if (game.cache.has(item.graphics)) this.addPicture(item.graphics);
    const icon = item.paymentMethod === 'diamond' ? 'daily_reward_icon_diamonds' : 'daily_reward_icon_coins';
    this.addValue('Cost', icon, String(item.price), -69);
  }

  /** What the player pays with, in the words of the shop. */
  protected get currency(): 'diamonds' | 'coins' {
    // `BuildingCard` also reads `game.config` under this word, so it has to match the key there.
    return this.item.paymentMethod === 'diamond' ? 'diamonds' : 'coins';
  }

  protected addValue(title: string, icon: string, value: string, x: number): void {
    const style = { fill: Color.ORVIA_BROWN, anchor: 0.5, parent: this };
    new Label(title, { ...style, x, y: 28, size: 20 });
    const number = new Label(value, { ...style, x: x + 16, y: 54, size: 28 }).fitInto(70);
    const picture = new Picture(icon, { x: x - 36, y: 54, anchor: 0.5, parent: this });
    picture.scale.set(30 / picture.height);
    // Set again now that the fitted number's width is known: for x = -69 a number 40 wide begins
    // at -73, and the icon's middle goes to -93.
    picture.x = number.x - number.width / 2 - 20;
  }

  protected addText(text: string, size: number): Label {
    return new Label(text, { y: 137, size, fill: Color.ORVIA_BROWN, wrap: 298, anchor: 0.5, parent: this }).fitInto(298, 62);
  }

  protected addBuyButton(picture: string, onTap: () => void): Picture {
    return addButton(this.game, picture, { ...buttonPlace, sound: 'show_popup_audio', parent: this, onTap });
  }

  protected ask(question: string, onYes: () => void): void {
    const popUp = new PopUpConfirm();
    popUp.show(question, this.game);
    popUp.answerYes.add(onYes);
  }

  protected tell(message: string): PopUpNotification {
    const popUp = new PopUpNotification();
    popUp.show(message, this.game);
    // Returned so that a caller can wait until it is closed, as `BalloonCard` does.
    return popUp;
  }

  private addPicture(key: string): void {
    const picture = new Picture(key, { y: -84, scale: 0.8, anchor: 0.5, parent: this });
    resizePicture(picture, 260, 160);
  }
}
