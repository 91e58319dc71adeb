import { loadingToast, type PageScope } from '@/component/page';
import { type Replacements, redrawWith } from '../../decorate/actions/redrawSpace';
import '../../decorate/models';
import type { Space } from '../../decorate/types';
import type { Dispatch } from '../../store';

interface Redraw extends Replacements {
  model: Dispatch['decorateModel'];
  space: Space;
  onDone(): void;
  /** The service sent no picture, or failed. */
  onDelayed(): void;
}

/** Redraws the space before a save. Once the page has left, the response changes nothing. */
export function redrawBeforeSave(
  scope: PageScope,
  { model, space, onDone, onDelayed, ...replacements }: Redraw,
): void {
  scope.run(() => redrawWith(model, space, replacements, () => scope.isOpen), {
    onBusy: loadingToast,
    onSuccess: (result) => (result === 'pending' || result === 'failed' ? onDelayed() : onDone()),
  });
}
