/** What she last saw of her game on one device, by the numbers of her deeds, and what has come to it since then. */
export class Sight {
  deeds: readonly number[] = [];
  /** What the saves held that the server has sent: all of them, and the last. */
  heard: readonly number[] = [];
  other: readonly number[] = [];
  /** She has read that one of two saves gives way. */
  isTold = false;
  /** She has chosen one of two saves. */
  hasChosen = false;
}

export const without = (deeds: readonly number[], others: readonly number[]) => deeds.filter((deed) => !others.includes(deed));

/** Remembers what a player has done, and notes in `faults` what disappears though she was neither asked nor told. */
export class Memory {
  readonly faults: string[] = [];
  /** What is in the backups of the server. */
  readonly backups: number[] = [];
  /** Of what she has read that it gives way. */
  private readonly told: number[] = [];
  /** What has disappeared, and she doesn't know why. */
  private readonly missed: number[] = [];
  private count = 0;
  private readonly people = new Map<string, { deeds: number[]; givenUp: number[] }>();

  /** What a person has done or found on a device when she signed in, and what of it she has agreed to lose or read about. Guests have no name. */
  of(person: string) {
    if (!this.people.has(person)) this.people.set(person, { deeds: [], givenUp: [] });
    return this.people.get(person)!;
  }

  /** Gives her next deed its number. */
  add(sight: Sight, person: string): number {
    const deed = ++this.count;
    sight.deeds = [...sight.deeds, deed];
    this.of(person).deeds.push(deed);
    return deed;
  }

  /** She has two saves, `deeds` being what she plays, and keeps that or the other one. */
  choose(sight: Sight, person: string, deeds: readonly number[], keepsOwn: boolean): void {
    const { other } = sight;
    if (deeds.length > 0 && `${deeds}` === `${other}`) this.note('she is asked to choose between two saves that hold the same', deeds);
    this.of(person).givenUp.push(...(keepsOwn ? without(other, deeds) : without(deeds, other)));
    sight.hasChosen = true;
  }

  /** Compares what she finds on a device with what she knows. */
  compare(sight: Sight, person: string, deeds: readonly number[]): void {
    const { givenUp, deeds: hers } = this.of(person);
    const gone = without(sight.deeds, [...deeds, ...givenUp]);
    const isApart = without(deeds, sight.deeds).length > 0;
    // To look around elsewhere is doing nothing.
    if (gone.length > 0 && !isApart && !sight.hasChosen)
      this.note('what she has done gives way to a game in which she has done nothing', gone);
    if (sight.isTold) {
      const lost = [...gone, ...without(sight.heard, [...deeds, ...givenUp])];
      // She knows it whoever is signed in.
      for (const person of this.people.values()) person.givenUp.push(...lost);
      this.told.push(...lost);
    } else this.missed.push(...gone);
    if (new Set(deeds).size < deeds.length) this.note('a deed is there twice', deeds);
    const others = person ? without(deeds, hers) : [];
    if (others.length > 0) this.note('she has what somebody else has done', others);
    Object.assign(sight, { deeds, heard: [], isTold: false, hasChosen: false });
  }

  /** In the end she has read of all that has given way, perhaps later and on another device, and what no device has is in the backups. */
  conclude(standing: readonly number[]): void {
    const { backups, missed, told } = this;
    const untold = without([...new Set(missed)], told);
    if (untold.length > 0) this.note('what she has done is gone without a word', untold);
    const lost = without(told, [...standing, ...backups]);
    if (lost.length > 0) this.note('what has given way is in no backup', lost);
  }

  note(fault: string, deeds: readonly number[]): void {
    this.faults.push(`${fault}: ${deeds}`);
  }
}
