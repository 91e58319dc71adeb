import { type Navigation, PlatformUtils, PreDimens, PreStyles } from 'pre_box';
import { Animated, ScrollView, StyleSheet, Text, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import { useLoad } from '@/component/load';
import type { Id } from '@/services';
import { FunNativeUtils } from '@/services';
import type { HouseTypeInfo } from '../actions/HouseTypeInfoAction';
import { PersonalNeedAction } from '../actions/PersonalNeedAction';
import type { CaseEntry, SchemeList } from '../types';
import { CaseRow } from './CaseRow';
import { HOUSE_BAR_HEIGHT, HOUSE_HEADER_HEIGHT, HouseBar, HouseHeader } from './HouseHeader';
import { ListFooter } from './ListFooter';
import { useListScroll } from './listScroll';

interface CaseListViewProps {
  dataSource: CaseEntry[];
  orderId?: Id;
  houseInfoObj?: HouseTypeInfo;
  userSpecificProgramObj?: SchemeList;
  navigation: Pick<Navigation, 'navigate'>;
  onCaseClick(entry: CaseEntry): void;
  onFooterClickCallBack(): void;
}

function Tutorial({ solutionCount, hardStandLookFlag, videoList }: SchemeList) {
  const video = hardStandLookFlag && videoList?.[0];
  const play = () =>
    video &&
    FunNativeUtils.redirectVideoPage(
      JSON.stringify({ videoUrl: video.videoUrl, videoTitle: video.name, openFrom: '选择方案' }),
    );
  return (
    <Text style={styles.tutorial}>
      Kelvra为您定制了{solutionCount}
      {hardStandLookFlag
        ? '套Tavora方案，分别搭配了不同的硬装标准和家具风格。'
        : '套Tavora方案，分别搭配了不同的家具风格。'}
      {video ? (
        <Text role="link" onPress={play} style={PreStyles.tvOrange28}>
          观看选方案教程
        </Text>
      ) : null}
    </Text>
  );
}

export function DNACaseListView(props: CaseListViewProps) {
  const { dataSource, userSpecificProgramObj, navigation, orderId, houseInfoObj } = props;
  const scroll = useListScroll();
  const isWeb = PlatformUtils.isWeb();
  const { data: showDNADemandBtn = false } = useLoad(
    async () => !isWeb && PersonalNeedAction.checkUserDemond(orderId),
    [orderId],
  );

  if (dataSource.length === 0) return <View style={PreStyles.bottomPadding} />;
  const rows = withKeys(dataSource).map(({ item, key }) => (
    <CaseRow key={key} entry={item} onPress={() => props.onCaseClick(item)} />
  ));
  if (isWeb) {
    return (
      <ScrollView>
        <HouseHeader house={houseInfoObj} />
        {rows}
      </ScrollView>
    );
  }
  const underBar = scroll.headerOpen.interpolate({ inputRange: [0, 1], outputRange: [HOUSE_BAR_HEIGHT, 0] });
  return (
    <View style={PreStyles.container}>
      <ScrollView ref={scroll.ref} {...scroll.scrollProps}>
        <Animated.View
          style={[styles.header, { height: Animated.multiply(scroll.headerOpen, HOUSE_HEADER_HEIGHT) }]}
        >
          <HouseHeader house={houseInfoObj} />
        </Animated.View>
        {houseInfoObj ? <Animated.View style={{ height: underBar }} /> : null}
        {userSpecificProgramObj ? <Tutorial {...userSpecificProgramObj} /> : null}
        {rows}
        <ListFooter
          hasRuler={dataSource.length > 1}
          isRevealed={scroll.isRevealed}
          open={scroll.footerOpen}
          showDNADemandBtn={showDNADemandBtn}
          onCombine={props.onFooterClickCallBack}
          onDemand={() =>
            navigation.navigate(showDNADemandBtn ? 'DNADesignDemandStepOnePage' : 'DNADesignPreviewPage', {
              orderId,
            })
          }
        />
      </ScrollView>
      {houseInfoObj ? (
        <HouseBar house={houseInfoObj} fade={scroll.barFade} onPress={scroll.toggleHeader} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { overflow: 'hidden' },
  tutorial: {
    ...PreStyles.tvGray28,
    marginHorizontal: PreDimens.p30,
    marginTop: PreDimens.p24,
    lineHeight: PreDimens.p44,
  },
});
