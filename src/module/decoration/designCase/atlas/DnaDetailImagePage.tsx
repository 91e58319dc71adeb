/*
 * Shows a whole-house case as one run of pictures cut into tabs: video, tour, then the rooms. The
 * picture index is the single position, from which tab, counter, text and media action are
 * derived, so tabs and page turns both just set `picked`. The case comes from `dnaDetailModel`
 * through `useAtlas`; the list to step through and the chosen case live in
 * `theThirdEasyStepModel`. On a video or tour tab a tap opens the medium instead of the
 * big-picture mode.
 */
import '../../submitDesign/models';
import { Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreStyles, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { usePageScope } from '@/component/page';
import { useBack } from '@/component/useBack';
import { FunNativeUtils, sameId } from '@/services';
import { isStaffApp } from '@/services/session/isStaffApp';
import { Page } from '@/services/tracking';
import { staticPicture } from '../../info/staticPicture';
import { type RootState, useStore, useVisitStore } from '../../store';
import { AtlasPage } from './AtlasPage';
import { AtlasTabs } from './AtlasTabs';
import { firstPictureOf, placeOf } from './atlasRules';
import { ATLAS_PAGE, trackChoice, trackNext, viewAttributes } from './atlasTracking';
import { DnaAtlasImages } from './DnaAtlasImages';
import { startVideoPlayPage } from './startVideoPlayPage';
import { type AtlasParams, useAtlas } from './useAtlas';

const kind = { dna_type: '整套DNA' };

/** A whole-house case full screen: its video, its tour and its pictures by room. */
function DnaDetailImagePage(props: ScreenProps<AtlasParams>) {
  const { navigation } = props;
  const back = useBack(props);
  const { getState, dispatch } = useVisitStore();
  const scope = usePageScope();
  // The hook gets the result of the case query alone. The app info loads on the side and only
  // decides how video and tour are opened.
  const atlas = useAtlas(navigation, async ({ dnaId }) => {
    const isLoaded = await dispatch.dnaDetailModel.queryDnaDetail({ dnaId });
    void dispatch.appModel.loadAppInfo();
    return isLoaded;
  });
  const {
    data,
    title,
    dnaId,
    dnaIndex,
    images,
    spaceMarkList: marks = [],
    dnaVideoUrl,
    vrLinkUrl,
    skipUrl,
  } = atlas;
  // The case chosen so far, as opposed to the atlas's own `dnaId`, which is the one being looked
  // at.
  const chosenId = useStore((root) => root.theThirdEasyStepModel.dnaId);
  const isStaff = useStore((root) => isStaffApp(root.appModel.appInfo));
  // Undefined until the user moves, so that `defaultIndex` can decide the opening picture.
  const [picked, setPicked] = useState<number>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the pictures can be turned while the next case loads
  useEffect(() => setPicked(undefined), [data]);

  // `defaultIndex` is a tab, `picked` a picture. With tab counts 1, 1, 3 and 2, tab 3 opens at
  // picture 5, which `placeOf` turns back into tab 3, position 1 of 2.
  const imagePage = picked ?? firstPictureOf(marks, atlas.defaultIndex);
  const { tab, position, count } = placeOf(marks, imagePage);
  // Relies on the order in `tabsAndPictures`: the video is tab 0, and the tour is tab 1 after a
  // video or tab 0 without one. On a room's tab both addresses are undefined.
  const videoUrl = tab === 0 ? dnaVideoUrl : undefined;
  const tourUrl = tab === (dnaVideoUrl ? 1 : 0) ? vrLinkUrl : undefined;

  // The staff app uses `startVideoPlayPage`; otherwise the native side gets address and title as
  // one JSON string.
  function openVideo(videoUrl: string) {
    if (isStaff) startVideoPlayPage({ videoUrl, videoName: title });
    else
      FunNativeUtils.redirectVideoPage(JSON.stringify({ videoUrl, videoTitle: title, openFrom: ATLAS_PAGE }));
  }

  function openTour(url: string) {
    const page_name = '3D漫游页';
    if (isStaff) navigation.navigate('WebViewPage', { url, title: page_name });
    else
      void FunNativeUtils.skipWebView(url, true, {
        page_from: 'DNA图集',
        target_id: dnaId,
        target_url: url,
        page_name,
      });
  }

  async function next() {
    trackNext(kind);
    // `nextDna` steps within the loaded list, so at its end another page is fetched first. With 10
    // entries, index 9 fetches and index 8 doesn't.
    if (dnaIndex + 1 >= getState().theThirdEasyStepModel.productList.length) {
      await dispatch.theThirdEasyStepModel.getNextProductPage();
      // The user may have left during the wait, and a closed atlas must not step on and change the
      // model.
      if (!scope.isOpen) return;
    }
    void dispatch.dnaDetailModel.nextDna();
    // The next case should open at its first tab, not at the room tapped for the first case.
    // `setPicked(0)` takes the old case to its first picture at once; the effect on `data` clears
    // that when the new case arrives.
    dispatch.dnaDetailModel.setState({ defaultIndex: 0 });
    setPicked(0);
  }

  // Reads the loaded `data`, so a press while the next case loads chooses the one on show.
  function choose() {
    dispatch.theThirdEasyStepModel.chooseCase({
      dnaId: data?.dnaId,
      dnaName: data?.name,
      imageList: data?.headImgList,
    });
    trackChoice(kind, dnaIndex);
    back();
  }

  // Left undefined on a room's tab, which gives the tap back to AtlasPage and its big-picture
  // mode.
  const openMedia = videoUrl ? () => openVideo(videoUrl) : tourUrl ? () => openTour(tourUrl) : undefined;
  const furnitureLink = skipUrl && !openMedia && (
    <Press
      onPress={() => navigation.navigate('SoftListWebViewPage', { url: skipUrl, title: '软装清单' })}
      style={[PreStyles.rowCenter, styles.link]}
    >
      <Text style={PreStyles.tvNormalWhite}>家具清单</Text>
      <Image source={DnaAtlasImages.bigImage_right} style={styles.arrow} />
    </Press>
  );
  // The text belongs to the picture and changes with each turn; the head picture behind video and
  // tour has none.
  const panel = {
    text: images[imagePage]?.roomPraise,
    isChosen: sameId(data?.dnaId, chosenId),
    onNext: atlas.isHiddenNextButton ? undefined : next,
    onChoose: choose,
  };

  // No `viewerKey` is passed: the viewer stays mounted from case to case and is moved by `index`.
  return (
    <AtlasPage
      title={title}
      leftImage={{ uri: staticPicture('atlas_back.png') }}
      leftIconStyle={styles.back}
      onBack={back}
      isLoaded={Boolean(data)}
      viewer={{
        sourceImages: images.map(({ imgUrl }) => imgUrl),
        index: imagePage,
        imagePageChange: setPicked,
        onClick: openMedia,
        showVideo: Boolean(videoUrl),
        show3D: Boolean(tourUrl),
      }}
      tabs={<AtlasTabs marks={marks} current={tab} onPicture={setPicked} />}
      counter={`${position}/${count}`}
      counterLink={furnitureLink || null}
      panel={atlas.hiddenBottom ? undefined : panel}
    />
  );
}

const styles = StyleSheet.create({
  back: { width: Dimens.p60, height: Dimens.p60 },
  link: { position: 'absolute', right: Dimens.p30, height: '100%', gap: Dimens.p12 },
  arrow: { width: Dimens.p18, height: Dimens.p32 },
});

export default Page<ScreenProps<AtlasParams>>({
  name: ATLAS_PAGE,
  // The id from `screenProps` fills in while the model has none.
  value: (props, root: RootState) => ({
    ...kind,
    dna_id: root.dnaDetailModel.dnaId || props.screenProps?.dnaId,
    ...viewAttributes(props, root),
  }),
})(DnaDetailImagePage);
