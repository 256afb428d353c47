/*
 * Checks how `Works` lets constructions run, end and be bought off, on a default record with a
 * real purse and record clock. Saving is a mock, notifications land in a map, and time passes by
 * dispatching seconds on the clock, so nothing waits for real time.
 */
import { describe, expect, it, vi } from 'vitest';
import { Purse } from '../economy/Purse';
import { defaultRecord } from '../record';
import { RecordClock } from '../record/RecordClock';
import { startGame } from '../record/samples/startGame';
import { tableOf } from './catalogue';
import { addBuilding } from './placed';
import { type Work, Works } from './Works';
import { buildingWorks, workOf } from './workOf';

/** A player with a fountain (45 minutes) and a swing set of the same time under construction. */
function builder() {
  const { config } = startGame(defaultRecord());
  config.global.first_building_builded = true;
  const saveGameManager = { saveGame: vi.fn() };
  const notifications = new Map<number, string>();
  const game = {
    config,
    saveGameManager,
    purse: new Purse({ config, saveGameManager }),
    recordClock: new RecordClock(),
    shell: {},
    notificationManager: {
      // Kept as title and seconds under the id, so a test can read off which notifications are
      // left.
      scheduleNotification: (id: number, title: string, _text: string, seconds: number) => notifications.set(id, `${title} in ${seconds}`),
      cancelNotification: (id: number) => notifications.delete(id),
    },
  };
  const works = new Works(game as unknown as ConstructorParameters<typeof Works>[0]);
  works.addSite(buildingWorks);
  const [fountain, swing] = [1, 3].map((row) => {
    const building = addBuilding(config.global, 2, { ...tableOf(config.global, 2)[row], buildingTime: 2700 }, { x: 2216, y: 970 });
    works.announce(workOf(config.global, building));
    return building;
  });
  const ended: string[] = [];
  works.ended.add(({ name }: Work) => ended.push(name));
  return { game, works, notifications, fountain, swing, ended, pass: (seconds: number) => game.recordClock.passed.dispatch(seconds) };
}

describe('a construction', () => {
  it('goes on while the game runs, is closed or shows another screen, and ends once', () => {
    const { pass, fountain, ended, game } = builder();
    pass(1);
    expect(fountain).toMatchObject({ status: 'in_construction', buildingTime: 2699 });
    // A pass in which nothing ends changes the record but doesn't save it.
    expect(game.saveGameManager.saveGame).not.toHaveBeenCalled();
    // 28800 seconds against the 2699 left: the time stops at 0 and both constructions end in this
    // pass. The next second finds nothing running, so each name comes once and there is one save
    // for the two.
    pass(8 * 3600);
    pass(1);
    expect(fountain).toMatchObject({ status: 'built', wait_butterflies_to_receive: true });
    expect(ended).toEqual(['Fountain', 'Swing Set']);
    expect(game.saveGameManager.saveGame).toHaveBeenCalledTimes(1);
  });

  it('ends at once for its price, and takes only its own notification along', () => {
    const { game, works, fountain, swing, notifications, ended } = builder();
    const work = workOf(game.config.global, fountain);
    // One less than the price, so the purse refuses and the fountain must stay unfinished. With 7
    // the same call leaves 7 - 5 = 2.
    Object.assign(game.config, { diamonds: 4 });
    expect(works.speedUp(work, { diamonds: 5 })).toBe(false);
    expect(fountain.status).toBe('in_construction');
    game.config.diamonds = 7;
    expect(works.speedUp(work, { diamonds: 5 })).toBe(true);
    expect([game.config.diamonds, fountain.status, swing.status, ended]).toEqual([2, 'built', 'in_construction', ['Fountain']]);
    expect([...notifications.values()]).toEqual(['Swing Set in 2700']);
  });

  it('takes no money when it has ended while the player was asked', () => {
    const { game, works, fountain, pass } = builder();
    const work = workOf(game.config.global, fountain);
    pass(2700);
    // Read after the end, so that only what `speedUp` does is compared. It asks whether the work
    // still runs before it turns to the purse.
    const { diamonds } = game.config;
    expect([works.speedUp(work, { diamonds: 5 }), game.config.diamonds]).toEqual([false, diamonds]);
  });
});
