import { isAwaitingService } from '@/services/request/send';
import { isLogInMissed } from '@/services/session/baseRequest';
import { noteOwnLoad } from '@/services/session/logInTurn';
import { recoverPages } from './PageScope';

/**
 * For pages that stay on their loading view after a failure. `presses` are what a tap on these would do; it sends even
 * what is under way. Returns whether anything was missing.
 */
export function repeatLoads(presses: (() => void)[]): boolean {
  const due = isAwaitingService() || isLogInMissed() ? [] : presses;
  if (due.length) noteOwnLoad();
  // First the presses: what else a page is missing may fail for longer.
  for (const press of due) press();
  const isMissing = recoverPages();
  if (isMissing) noteOwnLoad();
  return isMissing || due.length > 0;
}
