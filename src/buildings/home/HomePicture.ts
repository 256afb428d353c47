import type { Container } from 'pixi.js';
import { Group } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import type { SpecialBuildingRecord } from '../../record';

/** The house of a player, and the little dog that plays before it. */
export class HomePicture extends Group {
  readonly house: Picture;

  constructor(
    private readonly building: Pick<SpecialBuildingRecord, 'level'>,
    parent?: Container,
  ) {
    super({ parent });
    this.house = new Picture(this.key, { anchor: 0.5, parent: this });
    playDog(new Picture('animation_map_kuce_stoj', { anchor: 0.5, parent: this }));
  }

  /** Shows the house as it stands now. */
  refresh(): void {
    this.house.show(this.key);
  }

  private get key(): string {
    return `home_building_more_levels_${this.building.level}`;
  }
}

const games = {
  animation_map_kuce_stoj: { x: -4, y: 135 },
  animation_map_kuce_krug: { x: -28.5, y: 129 },
} as const;
type DogGame = keyof typeof games;
const mostInARow = 3;

/** It stands and wags, or runs in a circle, and soon does the other. */
function playDog(dog: Picture, game: DogGame = 'animation_map_kuce_stoj', count = 1): void {
  dog.position.copyFrom(games[game]);
  const next = () => {
    if (count < mostInARow && Math.random() < 0.5) playDog(dog, game, count + 1);
    else playDog(dog, game === 'animation_map_kuce_stoj' ? 'animation_map_kuce_krug' : 'animation_map_kuce_stoj');
  };
  dog.play(game, { rate: 10, onEnd: next });
}
