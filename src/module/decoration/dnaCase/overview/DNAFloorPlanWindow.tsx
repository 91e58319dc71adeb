import { DialogWindow, Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreImage, PreStyles } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { CaseFurnitureActionService } from '../actions/CaseFurnitureActionService';
import { CloseMark } from '../components/CardWindow';
import * as DnaCaseImages from '../DnaCaseImages';

interface DNAFloorPlanWindowProps {
  showWindow?: boolean;
  spaceImageUrl?: string;
  housedesc?: string;
  areadesc?: string;
  /** Names the spaces that come in several designs. */
  replaceDesc?: string;
  /** The pattern after alterations. */
  newHousePattern?: string;
  onClickClose(): void;
}

export function DNAFloorPlanWindow(props: DNAFloorPlanWindowProps) {
  const { spaceImageUrl, housedesc, replaceDesc, newHousePattern, onClickClose } = props;
  const browse = () => {
    onClickClose();
    CaseFurnitureActionService.browseSoftFurniturePicture(0, [{ imgUrl: spaceImageUrl }]);
  };
  return (
    <DialogWindow
      visible={props.showWindow}
      label="平面设计图"
      shade={PreColors.transparent}
      onBack={onClickClose}
      style={styles.window}
    >
      <View style={styles.panel}>
        {replaceDesc ? (
          <View style={styles.note}>
            <Text style={PreStyles.tvSmallNormalGray}>
              本套方案中<Text style={styles.bold}>{replaceDesc}</Text>
              为您设计了多套设计样式，您可以在选方案的过程中决定采用哪种样式。
            </Text>
            <Text style={PreStyles.tvLightOrange24}>不同的空间设计，价格可能存在差异。</Text>
          </View>
        ) : null}
        <Press aria-label="查看大图" onPress={browse}>
          <PreImage
            uri={spaceImageUrl}
            defaultImage={DnaCaseImages.default_img}
            resizeMode="stretch"
            style={styles.plan}
          />
        </Press>
        {newHousePattern ? (
          <>
            <Text style={PreStyles.tvBlack28}>
              拆改后格局：<Text style={PreStyles.tvBlack32}>{newHousePattern}</Text>
            </Text>
            <Text style={PreStyles.tvGray24}>原始格局：{housedesc}</Text>
          </>
        ) : (
          <Text style={styles.pattern}>{housedesc}</Text>
        )}
        <Text style={PreStyles.tvGray28}>{props.areadesc}</Text>
        <CloseMark onPress={onClickClose} />
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  window: { justifyContent: 'flex-end', paddingBottom: PreDimens.p60 },
  panel: {
    alignItems: 'center',
    width: PreDimens.fill_width - PreDimens.p120,
    paddingTop: PreDimens.p90,
    paddingBottom: PreDimens.p48,
    gap: PreDimens.p16,
    borderRadius: PreDimens.p24,
    backgroundColor: 'rgba(255, 255, 255, 0.96)',
  },
  note: { paddingHorizontal: PreDimens.p40, gap: PreDimens.p8 },
  bold: { fontWeight: 'bold' },
  plan: { width: PreDimens.fill_width - PreDimens.p150, height: PreDimens.p500 },
  pattern: { fontSize: PreDimens.p40, color: PreColors.tvBlack4 },
});
