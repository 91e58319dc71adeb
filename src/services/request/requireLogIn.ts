import { events } from '@kelvra/platform';
import { noteRefusal, readBaseRequest } from '../session/baseRequest';
import { logInExpired, reactToCode } from './answerReactions';

/** Whether somebody is logged in. A visitor is led to the log-in, as by a refused request. */
export async function requireLogIn(): Promise<boolean> {
  const token = (await readBaseRequest())?.accessToken;
  if (token) return true;
  noteRefusal(token);
  reactToCode(logInExpired);
  // Once the page knows that it has failed.
  setTimeout(() => events.emit('logInDue'));
  return false;
}
