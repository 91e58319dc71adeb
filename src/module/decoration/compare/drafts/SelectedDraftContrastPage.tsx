/*
 * Shows the chosen drafts side by side and opens details of a cell in a modal above the table. The
 * route parameters feed one comparison request, whose loading view stands in until data arrives.
 * The table reports through open what to show, and the kind of that one popUp value selects the
 * modal, so two can't be open at once.
 */
import type { ScreenProps } from 'pre_box';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { useLoadingPage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useBackAction } from '@/component/useBackAction';
import { Page } from '@/services/tracking';
import { compareStyles } from '../compareStyles';
import { DraftContrastAction } from './DraftContrastAction';
import type { DraftCompareQuery } from './DraftContrastService';
import { DraftContrastDesignImageModal } from './popups/DraftContrastDesignImageModal';
import { DraftContrastHardSkuModal, DraftContrastSoftSkuModal } from './popups/skuModals';
import { DraftComparison } from './table/DraftComparison';
import type { CompareSpacePicture, DraftCompareInfo, PopUp } from './types';

export type SelectedDraftContrastParams = DraftCompareQuery;

function SelectedDraftContrastPage(props: ScreenProps<SelectedDraftContrastParams>) {
  const { navigation } = props;
  // The initializer runs on the first render only, so later changes of the route parameters don't
  // alter the query.
  const [{ draftSimpleList, orderId }] = useState(() => paramsOf(props));
  const { page, loadingView } = useLoadingPage<{ data?: DraftCompareInfo }>({}, (page) =>
    DraftContrastAction.compareDraftList(page, { draftSimpleList, orderId }),
  );
  const [popUp, setPopUp] = useState<PopUp>();
  // A cabinet is headed by the space picture that was opened last.
  const [spaceImageList, setSpaceImageList] = useState<CompareSpacePicture[]>([]);
  // The empty dependency list keeps this function the same across renders, so opening a modal
  // doesn't hand the table a new prop.
  const open = useCallback((next: PopUp) => {
    if (next.kind === 'picture') setSpaceImageList(next.spaceImageList);
    setPopUp(next);
  }, []);
  const close = () => setPopUp(undefined);
  // Going back closes an open modal first and leaves the page only when there is none; the title's
  // button and the back action share this rule.
  const back = () => (popUp ? close() : page.scope.leave(() => leavePage(navigation)));
  useBackAction(navigation, back);

  const { data } = page.state;
  // Common props of the modals, spread before popUp, whose fields would win if a name occurred in
  // both.
  const frame = { draftSimpleInfoList: data?.draftSimpleInfoList ?? [], close };
  return (
    <View style={compareStyles.page}>
      <Title title="已选方案对比" noLine style={compareStyles.titleBar} onLeftClick={back} />
      {data ? <DraftComparison data={data} open={open} /> : loadingView}
      {popUp?.kind === 'picture' && <DraftContrastDesignImageModal {...frame} {...popUp} />}
      {popUp?.kind === 'soft' && <DraftContrastSoftSkuModal {...frame} {...popUp} />}
      {popUp?.kind === 'hard' && (
        <DraftContrastHardSkuModal
          {...frame}
          {...popUp}
          spaceImageList={spaceImageList}
          navigation={navigation}
        />
      )}
    </View>
  );
}

export default Page({ name: '方案对比' })(SelectedDraftContrastPage);
