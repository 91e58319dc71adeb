import { loadingToast, type PageScope } from '@/component/page';
import { type Replacements, redrawWith } from '../../decorate/actions/redrawSpace';
import '../../decorate/models';
import type { Space } from '../../decorate/types';

interface Redraw extends Replacements {
  space: Space;
  onDone(): void;
  /** The service sent no picture, or failed. */
  onDelayed(): void;
}

/** Redraws the space before a save. Once the page has left, the response changes nothing. */
export function redrawBeforeSave(
  scope: PageScope,
  { space, onDone, onDelayed, ...replacements }: Redraw,
): void {
  scope.run(() => redrawWith(space, replacements, () => scope.isOpen), {
    onBusy: loadingToast,
    onSuccess: (result) => (result === 'pending' || result === 'failed' ? onDelayed() : onDone()),
  });
}
