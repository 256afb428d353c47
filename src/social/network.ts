import type { SocialPermission } from '../platform/AppShell';

/** What the player lets the game know of her. */
export const permissions: readonly SocialPermission[] = ['public_profile', 'email', 'user_friends'];

/** Milliseconds for what the social network answers without asking the player. */
export const networkPatience = 5000;

/** What it tells of one of its members. */
export interface SocialProfile {
  name?: string;
  first_name?: string;
  email?: string;
  picture?: { data?: { url?: string } };
}
