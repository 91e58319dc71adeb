import '../models';
import { PreColors, PreDimens } from 'pre_box';
import { Image, ImageBackground, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { useStore } from '../../store';
import { SubmitDesignImages } from '../SubmitDesignImages';
import { looks, STEP_HEADER_HEIGHT } from './demandLooks';
import { useIsStaff } from './useIsStaff';

interface DemandStepHeaderProps {
  stepIndex: number;
  collectionClick?(): void;
  houseIconClicked?: boolean;
  houseIconClick?(isShown: boolean): void;
}

export function DemandStepHeader({
  stepIndex,
  collectionClick,
  houseIconClicked,
  houseIconClick,
}: DemandStepHeaderProps) {
  const { stepNumber, stepGuideText, stepHardText, selectEasyDesign } = useStore(
    (root) => root.submitDesignDemandModel,
  );
  const isStaff = useIsStaff();
  const isRoomByRoom = stepIndex === 2 && !selectEasyDesign;
  const hasCollection = stepIndex === 2 && selectEasyDesign && !isStaff;
  return (
    <View style={[looks.row, styles.header]}>
      <Text style={styles.guide}>
        <Text style={styles.step}>{stepIndex + 1}</Text>
        <Text style={styles.count}>/{Math.max(stepNumber, stepIndex + 1)}</Text>
        {`  ${isRoomByRoom ? stepHardText : stepGuideText[stepIndex]}`}
      </Text>
      {hasCollection && (
        <DebouncedTouchable onPress={collectionClick}>
          <ImageBackground source={SubmitDesignImages.collection} style={styles.badge}>
            <Text style={[looks.note, looks.amber]}>我的收藏</Text>
          </ImageBackground>
        </DebouncedTouchable>
      )}
      {isRoomByRoom && (
        <DebouncedTouchable
          aria-label="户型图"
          onPress={() => houseIconClick?.(!houseIconClicked)}
          style={styles.plan}
        >
          <Image
            source={houseIconClicked ? SubmitDesignImages.house_type_selected : SubmitDesignImages.house_type}
            style={styles.planIcon}
          />
        </DebouncedTouchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: STEP_HEADER_HEIGHT, paddingLeft: PreDimens.p40, backgroundColor: PreColors.white },
  guide: { flex: 1, fontSize: PreDimens.p40, fontWeight: 'bold', color: PreColors.gray_one },
  step: { fontSize: PreDimens.p72 },
  count: { fontSize: PreDimens.p32, fontWeight: 'normal', color: PreColors.gray_three },
  badge: {
    justifyContent: 'center',
    width: PreDimens.p184,
    height: PreDimens.p60,
    paddingLeft: PreDimens.p62,
  },
  plan: { padding: PreDimens.p40 },
  planIcon: { width: PreDimens.p52, height: PreDimens.p52 },
});
