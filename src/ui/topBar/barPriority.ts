/** A bar is pressed before whatever stands on the map behind it. */
export const barPriority = 110;
