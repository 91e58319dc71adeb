import { PreDimens } from 'pre_box';
import { ScreenUtil } from '@/component/basic/ScreenUtil';
import { loadingToast, type PageScope } from '@/component/page';
import { ask, type Id } from '@/services';
import { type HardReplacement, solutionCalls } from '../../decorate/api/solutionCalls';
import '../../decorate/models';
import type { Space } from '../../decorate/types';
import { store } from '../../store';

interface Redraw {
  space: Space;
  skuIdList: Id[];
  replaceHardSkuIds: HardReplacement[];
  onDone(): void;
  /** The service sent no picture, or failed. */
  onDelayed(): void;
}

/** Gives the space the picture of these replacements. Once the page has left, a response changes nothing. */
export function redrawSpace(scope: PageScope, { space, onDone, onDelayed, ...replacements }: Redraw): void {
  const model = store.dispatch.decorateModel;
  const { solutionId, spaceDesignId = '' } = space;
  if (!replacements.skuIdList.length && !replacements.replaceHardSkuIds.length) {
    model.removeDrawOfflineSpace(spaceDesignId);
    model.resetSpaceImage(String(spaceDesignId));
    onDone();
    return;
  }
  const width = ScreenUtil.dp2px(PreDimens.fill_width);
  const query = { solutionId, roomId: spaceDesignId, width, ...replacements };
  scope.write(() => ask(solutionCalls.spaceImg, query, { mayBeEmpty: true }), {
    onBusy: loadingToast,
    onError: onDelayed,
    onSuccess(picture) {
      if (picture?.imgs?.length) {
        model.updateSpaceImage({ spaceDesignId: String(spaceDesignId), imgs: picture.imgs });
        model.removeDrawOfflineSpace(spaceDesignId);
        onDone();
      } else {
        model.addDrawOfflineSpace(spaceDesignId);
        onDelayed();
      }
    },
  });
}
