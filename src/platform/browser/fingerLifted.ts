/**
 * Buttons work as soon as a finger touches them, but browsers open pages and share sheets or fill the screen
 * only for a finger that was lifted. Settles when they would; a mouse need not wait.
 */
export async function fingerLifted(): Promise<void> {
  const { userActivation } = navigator;
  if (!userActivation || userActivation.isActive) return;
  await new Promise((resolve) => window.addEventListener('pointerup', resolve, { once: true }));
}
