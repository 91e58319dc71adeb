import { NavigationBar } from 'dovra-design';
import { FootBar, PageInFront, Pager, Press } from 'dovra-design/core';
import { PreColors, PreStyles, type ScreenProps } from 'pre_box';
import { useContext, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { LoadView, useLoad } from '@/component/load';
import { LightStatusBar } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { useBackAction } from '@/component/useBackAction';
import { ask, isNone, sameId } from '@/services';
import { isUnanswered } from '@/services/request/isUnanswered';
import { solutionCalls } from '../decorate/api/solutionCalls';
import type { ProgramGuide } from '../decorate/types';
import { DEMO_ORDER_ID, type SolutionDetailParams } from '../solution/SolutionDetailParams';
import { ColorMaterialComponent } from './ColorMaterialComponent';
import { DesignerVoiceComponent } from './DesignerVoiceComponent';
import { FirstPageComponent } from './FirstPageComponent';
import { RoomListComponent } from './RoomListComponent';

const cards = ['新房', '设计概念', '色彩与材质', '空间'];
const darkCards = [0, 3];

/** Introduces a solution in four cards before its detail opens. */
export default function DecoratePlanGuidePage2(props: ScreenProps<SolutionDetailParams>) {
  const { navigation } = props;
  const [params] = useState(() => paramsOf(props));
  const { programId, orderId, houseInfo, solutionType, solutionVersionId, dataType } = params;
  // Without a guide the cards are empty, but the last one leads on.
  const guide = useLoad(() =>
    ask(solutionCalls.queryProgramGuideDetail, { programId, orderId }).catch((error): ProgramGuide => {
      if (isUnanswered(error) && !isNone(error)) throw error;
      return {};
    }),
  );
  const pager = useRef<Pager>(null);
  const [current, setCurrent] = useState(0);
  const [isFullscreen, setIsFullscreen] = useState(false);
  const isInFront = useContext(PageInFront);

  const back = () => (isFullscreen ? setIsFullscreen(false) : leavePage(navigation, { to: 'pop' }));
  useBackAction(navigation, back);
  const pushToDetailPage = (): void =>
    navigation.push('SolutionDetailPage', {
      ...{ programId, orderId, houseInfo, solutionType, solutionVersionId },
      dataType: dataType ?? 'solution',
      experienceVirtual: sameId(orderId, DEMO_ORDER_ID),
      localFrom: 'DecoratePlanGuidePage2',
    });

  const renderCard = (data: ProgramGuide, index: number, isCurrent: boolean) => {
    const isShown = isCurrent && isInFront;
    if (index === 0)
      return (
        <FirstPageComponent
          data={data}
          paused={!isShown}
          isFullscreen={isFullscreen}
          requestFullscreen={setIsFullscreen}
        />
      );
    if (index === 1) return <DesignerVoiceComponent data={data} isShown={isShown} />;
    if (index === 2) return <ColorMaterialComponent data={data} />;
    return <RoomListComponent data={data} isShown={isCurrent} pushToDetailPage={pushToDetailPage} />;
  };

  return (
    <View style={PreStyles.container}>
      {!isFullscreen && <NavigationBar gradient noLine type="simple" onLeftClick={back} style={styles.bar} />}
      <LoadView {...guide}>
        {(data) => (
          <>
            {darkCards.includes(current) && <LightStatusBar />}
            <Pager
              ref={pager}
              count={cards.length}
              locked={isFullscreen}
              onPage={setCurrent}
              renderPage={(index, isCurrent) => renderCard(data, index, isCurrent)}
              style={PreStyles.container}
            />
            {!isFullscreen && (
              <FootBar style={styles.dots}>
                {cards.map((name, index) => (
                  <Press
                    key={name}
                    aria-label={name}
                    // They touch each other.
                    hitSlop={0}
                    onPress={() => pager.current?.setPage(index)}
                    style={styles.dotArea}
                  >
                    <View style={[styles.dot, index === current && styles.currentDot]} />
                  </Press>
                ))}
              </FootBar>
            )}
          </>
        )}
      </LoadView>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: PreColors.transparent },
  dots: { position: 'absolute', bottom: 14, alignSelf: 'center', flexDirection: 'row' },
  dotArea: { paddingVertical: 12, paddingHorizontal: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: PreColors.Grey.grey_15 },
  currentDot: { width: 20, backgroundColor: PreColors.Orange.orange_2 },
});
