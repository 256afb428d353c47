import type { ExtraBuildingsTable } from './BootTables';

/** Extra buildings as the file has them, at the level and the place the player gave them. Those the file lacks stay as saved. */
export function checkExtraBuildings(saved: ExtraBuildingsTable | null | undefined, file: ExtraBuildingsTable): ExtraBuildingsTable {
  const merged = { ...saved };
  for (const key of Object.keys(file) as (keyof ExtraBuildingsTable)[]) {
    const { level, x, y } = saved?.[key] ?? file[key];
    merged[key] = { ...file[key], level, x, y };
  }
  return merged;
}
