/*
 * Shows the designs of a free combination one below the other, each under the name of its space.
 * It is read-only: the spaces come in as screen parameters, and the page neither loads nor changes
 * anything.
 */
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useMount } from '@/component/useMount';
import { FunNativeUtils, listOf } from '@/services';
import { Page } from '@/services/tracking';
import type { SpaceChoice } from './combination';
import { DesignCard } from './DesignCard';

export interface MultiSpaceSummaryParams {
  /**
   * The same choices that the combination page works with, including spaces that may have no
   * design yet.
   */
  spaceList?: SpaceChoice[];
}

/**
 * Serves as the heading, as the tracked path and as the page's name for tracking, so a change here
 * also changes what is reported.
 */
const TITLE = '多空间自由组合搭配';

function MultiSpaceSummaryPage(props: ScreenProps<MultiSpaceSummaryParams>) {
  const { spaceList } = paramsOf<MultiSpaceSummaryParams>(props);
  // Reported once on mounting, not on each render.
  useMount(() => FunNativeUtils.sendTracker(`/${TITLE}`));
  // flatMap drops the spaces without a chosen design, so they get neither a header nor a card.
  // Missing style and category print as blanks and a missing furniture count as 0.
  return (
    <View style={PreStyles.container}>
      <Title title={TITLE} navigation={props.navigation} />
      <ScrollView contentContainerStyle={styles.list}>
        {withKeys(listOf(spaceList).flatMap(({ spaceProgram }) => spaceProgram ?? [])).map(
          ({ item: design, key }) => (
            <View key={key}>
              <Text style={styles.header}>{design.spaceName}</Text>
              <DesignCard
                design={design}
                title={design.name}
                line={`${design.style ?? ''}  ${design.category ?? ''} 共${design.furnitureNum ?? 0}件家具`}
              />
            </View>
          ),
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: PreDimens.p100 },
  header: {
    ...PreStyles.tv_big_white,
    paddingHorizontal: PreDimens.p30,
    lineHeight: PreDimens.p70,
    backgroundColor: PreColors.light_orange,
  },
});

export default Page({ name: TITLE })(MultiSpaceSummaryPage);
