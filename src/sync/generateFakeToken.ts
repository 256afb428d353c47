import { clientKey, clientWord } from '../../content/gameClient.json';

const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** The token with which a device signs in. It differs at each call; the server finds the same three texts in it. */
export function generateFakeToken(deviceId: string): string {
  return `Orvia ${wrap(clientWord, 30)}.${wrap(clientKey, 256)}.${wrap(deviceId + clientKey, 20)}`;
}

/** Hides a text among random letters, half of them on each side. */
function wrap(text: string, count: number): string {
  const half = Math.ceil(count / 2);
  return btoa(randomLetters(half) + btoa(text) + randomLetters(half)).replaceAll('=', '');
}

function randomLetters(count: number): string {
  return Array.from({ length: count }, () => letters[Math.floor(Math.random() * letters.length)]).join('');
}
