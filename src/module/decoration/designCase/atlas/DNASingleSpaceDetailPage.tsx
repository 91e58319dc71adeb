/*
 * Connects one room's case to the shared atlas layout. `useAtlas` runs the given query and yields
 * the model's state; this page adds the picture index, the steps for moving on and choosing, and
 * the tracking attributes. Choosing hands the case to `thirdComplexStepModel` and then leaves the
 * page.
 */
import '../../submitDesign/models';
import { Dimens } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { useBack } from '@/component/useBack';
import { listOf, sameId } from '@/services';
import { Page } from '@/services/tracking';
import { type RootState, useVisitStore } from '../../store';
import { AtlasPage } from './AtlasPage';
import { ATLAS_PAGE, trackChoice, trackNext, viewAttributes } from './atlasTracking';
import { DnaAtlasImages } from './DnaAtlasImages';
import { type AtlasParams, useAtlas } from './useAtlas';

/**
 * Used for the page's attributes and for both events, so all of them describe the case alike.
 */
const kindOf = (roomUsageId: number | '') => ({ dna_type: '单空间DNA', room_usageId: roomUsageId });

/** The pictures of one room's case, full screen. */
function DNASingleSpaceDetailPage(props: ScreenProps<AtlasParams>) {
  const back = useBack(props);
  const { dispatch } = useVisitStore();
  const atlas = useAtlas(props.navigation, ({ dnaId, roomUsageId, dnaRoomId }) =>
    dispatch.dnaDetailModel.querySpaceDnaDetail({ dnaId, roomUsageId, dnaRoomId }),
  );
  const { data, roomUsageId } = atlas;
  // Counts from 0; the counter shows it plus one.
  const [curPage, setCurPage] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the pictures can be turned while the next case loads
  useEffect(() => setCurPage(0), [data]);
  const sourceImages = listOf(data?.imgList).map(({ imgUrl }) => imgUrl);

  // The step isn't awaited, so the old case stays on show, back at its first picture, until new
  // data arrives. The effect on `data` then resets the index again for pictures turned in between.
  function next() {
    trackNext(kindOf(roomUsageId));
    void dispatch.dnaDetailModel.nextSpaceDna();
    setCurPage(0);
  }

  // Takes the ids from the loaded case and `loadedRoomId`, because the model's own ids may already
  // point at the next case. After a failed step from 8001 to 8002 the choice is still 8001 with
  // its own room.
  function choose() {
    if (!data) return;
    const { dnaId, headImgUrl, name } = data;
    const spaceItem = { productId: dnaId, dnaRoomId: atlas.loadedRoomId, headImgUrl, name };
    dispatch.thirdComplexStepModel.clickSelectSingleSpace({ spaceItem });
    trackChoice(kindOf(roomUsageId), atlas.dnaIndex);
    back();
  }

  const panel = {
    text: data?.idea,
    isChosen: sameId(atlas.singleSpaceSelectDnaId, data?.dnaId),
    onNext: atlas.isHiddenNextButton ? undefined : next,
    onChoose: choose,
  };
  // The case id as `viewerKey` mounts a new viewer when another case arrives, so no paging carries
  // over from the old one.
  return (
    <AtlasPage
      title={atlas.title}
      leftImage={DnaAtlasImages.bigImage_back}
      leftIconStyle={{ width: Dimens.p48, height: Dimens.p48 }}
      onBack={back}
      isLoaded={Boolean(data)}
      viewer={{ sourceImages, index: curPage, imagePageChange: setCurPage }}
      viewerKey={data?.dnaId}
      counter={`${curPage + 1}/${sourceImages.length}`}
      panel={atlas.hiddenBottom ? undefined : panel}
    />
  );
}

export default Page<ScreenProps<AtlasParams>>({
  name: ATLAS_PAGE,
  // Reads the ids from the root state; a missing one is sent as an empty string.
  value(props, root: RootState) {
    const { dnaId, roomUsageId } = root.dnaDetailModel;
    return { ...kindOf(roomUsageId || ''), dna_id: dnaId || '', ...viewAttributes(props, root) };
  },
})(DNASingleSpaceDetailPage);
