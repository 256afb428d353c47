import type { Container } from 'pixi.js';
import type { Game } from '../Game';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { type Card, showCard } from '../ui/popUps/showCard';
import { type Shine, shine } from '../ui/shine';

interface Moment extends Shine {
  /** Brings her view there. */
  bring?: () => Promise<void>;
  /** Tells what it means, when the light is gone. */
  card?: () => Card;
}

/** A great moment of the player's valley: as soon as she is free to look she is led there, and nothing comes between until she has seen it. */
export function showMoment(game: Game, thing: Container, { bring, card, reveal, onEnd }: Moment): void {
  const begin = async () => {
    if (thing.destroyed) return;
    const stage = new PopUpLayer(game);
    await bring?.();
    const tell = () => {
      stage.destroy();
      if (card) showCard(game, card(), onEnd);
      else onEnd?.();
    };
    shine(game, thing, { reveal, onEnd: tell });
  };
  game.attention.ask(() => void begin());
}
