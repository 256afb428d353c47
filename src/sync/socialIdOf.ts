/** On the social network's page a device goes by its player's public id there, in the place of a secret one. */
export const socialIdOf = (device: string): string | undefined => /^fb(\d+)$/.exec(device)?.[1];
