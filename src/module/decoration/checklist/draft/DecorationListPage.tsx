/*
 * Shows a draft as a checklist and offers to share a saved one. The trial draft is read from the
 * cache on the phone and the other is queried by its order id, but both end up in the page's
 * `data`. Until that is filled `PageLoading` takes the list's place and can call the same `load`
 * again. The share panel is opened by local state and takes its picture from the loaded draft.
 */
import { PreStyles, type ScreenProps } from 'pre_box';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { PageLoading, useChangingPage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { SharePanel } from '@/component/sheet/SharePanel';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { ApiConfigs, type Id } from '@/services';
import { Page } from '@/services/tracking';
import { DecorateConst } from '../../decorate/DecorateConst';
import { DecorateService } from '../../decorate/DecorateService';
import type { DraftContent } from '../../decorate/types';
import { staticPicture } from '../../info/staticPicture';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import { ChecklistService } from '../ChecklistService';
import { DetailedListImages } from '../DetailedListImages';
import { DraftChecklist } from './DraftChecklist';

export interface DecorationListParams {
  /** A `DecorateType`: the order's saved draft, or the trial draft on the phone. */
  type?: number | string;
  /**
   * Needed for the saved draft and its share link; the trial draft is read without it.
   */
  orderId?: Id;
  localFrom?: string;
}

const NAME = '装修清单';
/** The long list renders only after the page has slid in. */
const loadDelay = 500;

/** A draft against the basic design that it started from. */
function DecorationListPage(props: ScreenProps<DecorationListParams>) {
  const { navigation } = props;
  // The initialiser runs on the first render, so the params stay as they were when the page opened
  // and later changes don't trigger another load.
  const [{ type, orderId, localFrom }] = useState(() => paramsOf(props));
  // The type may come as text, hence `Number` before the strict comparison.
  const isTrial = Number(type) === DecorateConst.DecorateType.virtual;
  // A `data` of null is treated like a missing one: the loading view stays and the list isn't
  // mounted.
  const page = useChangingPage<{ data?: DraftContent | null }>({});
  const [isShowShare, setIsShowShare] = useState(false);
  const { data } = page.state;

  // Kept stable by `useCallback`, because the effect below depends on it; a new function on each
  // render would start the delayed load over and over.
  const load = useCallback(() => {
    if (isTrial) DecorateService.getVirtualSolutionDraftCache((draft) => page.setState({ data: draft }));
    else ChecklistService.querySolutionDraft(page, orderId);
  }, [page, isTrial, orderId]);
  // What `scope.after` returns serves as the effect's cleanup, so keep the arrow function
  // returning it.
  useEffect(() => page.scope.after(loadDelay, load), [page, load]);

  const back = useBack(props, localFrom === HomeFrameConst.homepage ? { tabBar: 'after' } : {});
  // Used both when sharing has finished and when the shadow around the panel is pressed.
  const closeShare = () => setIsShowShare(false);

  // The title offers sharing for saved drafts alone, as the link needs an order id. In the panel,
  // `||` rather than `??` also replaces an empty `headImage` with the logo.
  return (
    <View style={PreStyles.container}>
      <Title
        title={NAME}
        onLeftClick={back}
        isRightShow={!isTrial}
        rightShowType="image"
        rightImage={DetailedListImages.icon_share}
        rightImageLabel="分享"
        onRightClick={() => setIsShowShare(true)}
      />
      {data ? (
        <DraftChecklist draft={data} navigation={navigation} />
      ) : (
        <PageLoading refreshListener={load} />
      )}
      {isShowShare && data ? (
        <SharePanel
          pageName={NAME}
          shareUrl={`${ApiConfigs.activityHostWeb}/#/WebDecorationListPage?orderId=${encodeURIComponent(orderId ?? '')}`}
          title="快来看看我的家装清单"
          desc="我已经选好了全屋风格和家具清单，来一起参谋参谋吧~"
          img={data.spaceDesignSelected?.[0]?.headImage || staticPicture('logo.png')}
          shareCallBack={closeShare}
          clickShadowFun={closeShare}
        />
      ) : null}
    </View>
  );
}

export default Page<ScreenProps<DecorationListParams>>({
  name: NAME,
  // Takes the order id from `screenProps` first and then from the route; without either the value
  // is an empty string and not the text 'undefined'.
  value: ({ screenProps, navigation }) => ({
    orderId: String(screenProps?.orderId ?? navigation.state.params?.orderId ?? ''),
  }),
})(DecorationListPage);
