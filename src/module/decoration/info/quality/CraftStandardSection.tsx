/*
 * Lists the craft standards as cards, each a preview with a few pictures and one description. The
 * records come ready from `standardList`, with nothing to load, which is why the list has no
 * refresh. Pressing the last line of a card opens the detail page and hands it the whole record,
 * including what the preview leaves out.
 */
import {
  AppUtils,
  type Navigation,
  PreColors,
  PreDimens,
  PreImage,
  PreListView,
  PreStyles,
  PreTouchLayout,
} from 'pre_box';
import { useCallback, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';
import { type CraftStandard, standardList } from './CraftStandardData';
import { Paragraph } from './parts';
import { Reveal } from './Reveal';
import { SectionCard } from './SectionCard';

/**
 * Three squares fill what two side margins of p40 and two gaps of p36 leave. With a width of 375,
 * p40 at 20 and p36 at 18, each is (375 - 40 - 36) / 3, about 99.7.
 */
const square = (PreDimens.fill_width - 2 * PreDimens.p40 - 2 * PreDimens.p36) / 3;

/**
 * Shows at most three pictures, and the description of the first. A standard must therefore have
 * at least one entry in `imageList`; with an empty one, reading `imageDesc` would throw.
 */
const StandardRow = ({ standard, onMore }: { standard: CraftStandard; onMore: () => void }) => (
  <SectionCard title={standard.title} band={PreDimens.p16} isTight>
    <View style={styles.pictures}>
      {standard.imageList.slice(0, 3).map(({ imageUrl }) => (
        <PreImage
          key={imageUrl}
          uri={imageUrl}
          defaultImage={DecorationHomeImages.default_image}
          style={styles.picture}
        />
      ))}
    </View>
    <Paragraph>{standard.imageList[0]!.imageDesc}</Paragraph>
    <View style={[PreStyles.line, styles.line]} />
    <PreTouchLayout aria-label={`查看更多${standard.title}`} onPress={onMore}>
      <View style={styles.more}>
        <Text style={styles.moreText}>查看更多</Text>
        <Image source={DecorationHomeImages.right_arrow_gray_2} style={styles.arrow} />
      </View>
    </PreTouchLayout>
  </SectionCard>
);

// biome-ignore lint/suspicious/noExplicitAny: the tab only opens another page
export function CraftStandardSection({ navigation }: { navigation: Navigation<any> }) {
  // Passing the function itself builds the list on the first render only, so the rows keep the
  // same records afterwards.
  const [standards] = useState(standardList);
  // Stays the same function until `navigation` changes, so a new render of the section does not by
  // itself hand the list a new `renderRow`.
  const renderRow = useCallback(
    (standard: CraftStandard) => (
      <StandardRow
        standard={standard}
        onMore={() =>
          AppUtils.redirectPage(navigation, 'TechnologicalStandardDetailPage', { standardDetail: standard })
        }
      />
    ),
    [navigation],
  );
  return (
    <Reveal>
      <View style={styles.list}>
        <PreListView
          data={standards}
          keyProps="title"
          noRefresh
          renderRow={renderRow}
          ListFooterComponent={<View style={styles.footer} />}
        />
      </View>
    </Reveal>
  );
}

/**
 * `gap` has to match the p36 used for `square`, or the three pictures no longer fit the row as
 * planned.
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: PreColors.grey_10 },
  footer: { height: PreDimens.p60 },
  pictures: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: PreDimens.p36,
    marginTop: PreDimens.p28,
  },
  picture: { width: square, height: square, borderRadius: PreDimens.p8 },
  line: { marginTop: PreDimens.p28 },
  more: { flexDirection: 'row', height: PreDimens.p88, alignItems: 'center', justifyContent: 'center' },
  moreText: { fontSize: PreDimens.p26, color: PreColors.tvGary2 },
  arrow: { width: PreDimens.p12, height: PreDimens.p20, marginLeft: PreDimens.p12 },
});
