/*
 * Lays out a draft as a scrolling list: the basic design with its price, then the spaces with
 * their rows, then the numbers of replacements. `draftList` works out the rows, texts and counts
 * from the draft in one go, so this component just arranges them. It is memoized, which spares the
 * long list a render when the page opens or closes its share panel, as long as `draft` and
 * `navigation` stay the same objects.
 */
import { Colors } from 'dovra-design';
import { type Navigation, PreDimens } from 'pre_box';
import { Fragment, memo } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import type { DraftContent } from '../../decorate/types';
import { ListSectionHeader } from '../components/ListSectionHeader';
import { SkuSection } from '../components/SkuListRow';
import { SpacePictureHeader } from '../components/SpacePictureHeader';
import { draftList, joinDotted } from '../rows/draftRows';
import { isWholeHouse } from '../rows/SkuRow';
import { DetailedListSummary } from './DetailedListSummary';

interface DraftChecklistProps {
  draft: DraftContent;
  navigation: Pick<Navigation, 'navigate'>;
}

export const DraftChecklist = memo(({ draft, navigation }: DraftChecklistProps) => {
  // Has to come before the destructuring, which would throw without a chosen design. The page then
  // shows its title above an empty area.
  if (!draft.solutionSelected) return null;
  const { solutionName, solutionStyle, solutionPrice } = draft.solutionSelected;
  // The rows and the counts come from the same call, so the summary at the end belongs to the same
  // draft as the list above it.
  const { spaces, counts } = draftList(draft);
  // `== null` hides the price for null and undefined, while a price of 0 is still shown. The whole
  // house gets its heading from `ListSectionHeader` instead of a picture, so its hard list is
  // given an empty title to avoid a second heading. Other spaces spread `texts` into the picture
  // header and title both lists themselves.
  return (
    <ScrollView>
      <View style={styles.header}>
        <View style={styles.design}>
          <Text style={styles.caption}>基础设计方案</Text>
          <Text numberOfLines={1} style={styles.value}>
            {joinDotted(solutionName, solutionStyle)}
          </Text>
        </View>
        {solutionPrice == null ? null : (
          <View style={styles.price}>
            <Text style={styles.caption}>基础价</Text>
            <Text style={styles.value}>
              {amount(solutionPrice, { grouped: true })}
              <Text style={styles.unit}>元</Text>
            </Text>
          </View>
        )}
      </View>
      {spaces.map(({ space, pictures, texts, hardRows, softRows }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows have no id and keep their order
        <Fragment key={index}>
          {isWholeHouse(space) ? (
            <ListSectionHeader text="全屋硬装清单" />
          ) : (
            <SpacePictureHeader spaceName={space.spaceUsageName} spaceImage={pictures} {...texts} />
          )}
          <SkuSection title={isWholeHouse(space) ? '' : '硬装清单'} rows={hardRows} navigation={navigation} />
          <SkuSection title="软装清单" rows={softRows} navigation={navigation} />
        </Fragment>
      ))}
      <DetailedListSummary isShowReplace {...counts} />
    </ScrollView>
  );
});

const { p8, p24, p30, p36 } = PreDimens;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: p30, padding: p30 },
  design: { flex: 1 },
  price: { alignItems: 'flex-end' },
  caption: { marginBottom: p8, fontSize: p24, color: Colors.LightDark },
  value: { fontSize: p36, fontWeight: 'bold', color: Colors.Dark },
  unit: { fontSize: p24 },
});
