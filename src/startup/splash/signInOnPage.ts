import type { Game } from '../../Game';
import type { SocialLogin, SocialNetwork } from '../../platform/AppShell';
import { answerWithin } from '../../platform/answerWithin';
import { startPatience } from '../../sync/startPatience';
import { ask } from '../../ui/popUps/ask';

/** Milliseconds until a player who is still signing in is asked again. */
const pause = 15_000;

/** Has the social network's page sign the player in. That may take her a while, so nobody but she decides to go on without it. */
export async function signInOnPage(game: Game, social: SocialNetwork): Promise<SocialLogin | undefined> {
  const login = social.login([]);
  let answer = await answerWithin(startPatience.player, login);
  while (!answer && !(await goesWithout(game, login))) answer = await answerWithin(pause, login);
  return answer;
}

/** The question goes by itself when the player is signed in. */
function goesWithout(game: Game, login: Promise<SocialLogin>): Promise<boolean> {
  return new Promise((resolve) => {
    const text = 'You are not signed in yet.\nDo you want to play as a guest?';
    const question = ask(
      game,
      text,
      () => resolve(true),
      () => resolve(false),
    );
    login.then(() => {
      question.destroy();
      resolve(false);
    });
  });
}
