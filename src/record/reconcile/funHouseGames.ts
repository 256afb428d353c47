import shipped from '../../../content/popUpFunHouseReminder/fun_house_config.json';
import type { FunHouseGameRecord, Numbered } from '../types';

/** The fun house's games as they ship, with the player's state in them. */
export function checkFunHouseGames(saved?: readonly object[] | null): Numbered<FunHouseGameRecord> {
  const [filler, ...games] = structuredClone(shipped) as Numbered<FunHouseGameRecord>;
  return [
    filler,
    ...games.map((game) => {
      const { id, unlockTime, info_img, stars } = game;
      return { ...game, ...saved?.[id], id, unlockTime, info_img, stars };
    }),
  ];
}
