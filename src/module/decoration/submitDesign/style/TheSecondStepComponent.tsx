import '../models';
import { PageContainer } from 'dovra-design';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { useStore, useVisitStore } from '../../store';
import { DemandStepHeader } from '../components/DemandStepHeader';
import { DemandStepPage } from '../components/DemandStepPage';
import { looks } from '../components/demandLooks';
import { RoundChoice } from '../components/RoundChoice';
import { whileLoading } from '../components/whileLoading';
import { StepPageView, trackDemand } from '../demandTracking';
import { changedDemand } from '../models/changedDemand';
import { ColorGrid } from './ColorGrid';
import { PathChoiceLayer } from './PathChoiceLayer';
import { pressStyle } from './styleChoice';

/** A quarter of the row, which leaves room for a fifth style to peek in. */
const cellWidth = (PreDimens.fill_width - PreDimens.p90) / 4;

function TheSecondStepComponent({ navigation }: ScreenProps) {
  const { dispatch, getState } = useVisitStore();
  const { secondStepModel: model, submitDesignDemandModel: root } = dispatch;
  const choice = useStore(({ secondStepModel }) => secondStepModel);
  const [isChoosingPath, setIsChoosingPath] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const hasStyle = choice.dnaStyleId > 0;

  const load = useCallback(() => {
    const hasStyles = () => getState().secondStepModel.dnaStyleList.length > 0;
    if (hasStyles()) return;
    setHasFailed(false);
    return whileLoading(async () => {
      await model.loadMissingOptions();
      setHasFailed(!hasStyles());
    });
  }, [getState, model]);
  useEffect(load, [load]);

  const openPath = (selectEasyDesign: boolean) => {
    root.setState({ selectEasyDesign });
    navigation.navigate(selectEasyDesign ? 'TheThirdStepComponent' : 'TheThirdComplexStepComponent');
  };
  const choosePath = (isEasy: boolean) => {
    trackDemand.selectType({ sel_value: isEasy ? '简易步骤' : '详细步骤' });
    setIsChoosingPath(false);
    openPath(isEasy);
  };
  const next = () => {
    const record = changedDemand(getState());
    if (record) openPath(record.submitType === 0);
    else setIsChoosingPath(true);
  };

  return (
    <DemandStepPage navigation={navigation} bar={{ disabled: !hasStyle, onPress: next }}>
      <PageContainer indicator={hasFailed ? 'network_error' : null} onIndicatorPress={load}>
        <ScrollView>
          <DemandStepHeader stepIndex={1} />
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
            {choice.dnaStyleList.map((style) => (
              <RoundChoice
                key={style.dnaStyleId}
                picture={style.dnaStyleImage}
                name={style.dnaStyleName}
                size={PreDimens.p130}
                width={cellWidth}
                isChosen={style.dnaStyleId === choice.dnaStyleId}
                onPress={() => model.setState(pressStyle(choice, style))}
              />
            ))}
          </ScrollView>
          {hasStyle && <Text style={[looks.heading, styles.colors]}>喜欢的色系</Text>}
          <ColorGrid dnaStyleList={choice.dnaStyleList} choice={choice} onChange={model.setState} />
        </ScrollView>
      </PageContainer>
      <PathChoiceLayer
        visible={isChoosingPath}
        onChoose={choosePath}
        onClose={() => setIsChoosingPath(false)}
      />
    </DemandStepPage>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: PreDimens.p20 },
  colors: { marginTop: PreDimens.p64, marginLeft: PreDimens.p40 },
});

export default StepPageView('第二步')(TheSecondStepComponent);
