/*
 * Shows the pictures of a case as a swipeable pager, with a page counter and, if the case has a
 * panorama address, a button that opens the walkthrough. The pager reports each page change into
 * local state, which just the counter reads. A press on a page opens the browser with the same
 * pictures at the same position.
 */
import { ViewPager } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreImage } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { Solution } from '../../decorate/types';
import * as DnaModuleImages from '../../dnaCase/DnaModuleImages';
import { browsePictures, openWalkthrough } from './caseViewers';

/**
 * Without pictures the area keeps its fixed height, so the content below stays where it is.
 */
export function CasePictureCarousel({ solution }: { solution: Solution }) {
  const { programImageDtoList, solutionName, solutionGlobalViewURL } = solution;
  // Zero-based, as the pager reports it, so the counter adds one: page index 2 of 5 pictures reads
  // 3/5. With a single picture the counter is left out.
  const [index, setIndex] = useState(0);
  // Every picture gets the name of the case as its caption in the browser.
  const pictures = (programImageDtoList ?? []).map(({ url }) => ({ url, caption: solutionName }));
  return (
    <View style={styles.area}>
      <ViewPager
        dataSource={pictures}
        loop={false}
        autoScroll={0}
        renderItem={({ item }) => <PreImage uri={item.url} resizeMode="cover" style={styles.area} />}
        onPageSelected={setIndex}
        onPageClick={(position) => browsePictures(position, pictures)}
        style={styles.area}
      />
      {pictures.length > 1 ? (
        <Text style={styles.counter}>
          {index + 1}/{pictures.length}
        </Text>
      ) : null}
      {solutionGlobalViewURL ? (
        <Press
          aria-label="3D全景"
          guard={500}
          onPress={() => openWalkthrough(solutionGlobalViewURL)}
          style={styles.tour}
        >
          <Image source={DnaModuleImages.go_3d} style={styles.tourIcon} />
        </Press>
      ) : null}
    </View>
  );
}

/**
 * The pager and each picture in it share the area style; counter and button are placed absolutely
 * inside it, at opposite lower corners.
 */
const styles = StyleSheet.create({
  area: { width: PreDimens.fill_width, height: PreDimens.p500 },
  counter: {
    position: 'absolute',
    right: PreDimens.p30,
    bottom: PreDimens.p30,
    paddingHorizontal: PreDimens.p20,
    borderRadius: PreDimens.p22,
    overflow: 'hidden',
    fontSize: PreDimens.p24,
    lineHeight: PreDimens.p44,
    color: PreColors.white,
    backgroundColor: PreColors.modal_transparent,
  },
  tour: { position: 'absolute', left: PreDimens.p30, bottom: PreDimens.p24 },
  tourIcon: { width: PreDimens.p88, height: PreDimens.p88 },
});
