import { PreDimens } from 'pre_box';
import { StyleSheet, Text } from 'react-native';
import { BottomButtonsAlert } from '@/component/dialog/BottomButtonsAlert';
import { BusyOverlay } from '@/component/page/views/BusyOverlay';
import { DecorateTextStyles as Texts } from '../DecorateTextStyles';
import { ChangeDesignModal } from '../dialogs/ChangeDesignModal';
import type { DesignChoice } from './DesignChoice';

export function DesignDialogs({ page }: { page: DesignChoice }) {
  const { dialog, showSolutionChangeTipsPopUpWindow, preLoadingVisible } = page.state;
  const close = page.closeDialog;

  return (
    <>
      <BottomButtonsAlert
        visible={showSolutionChangeTipsPopUpWindow}
        contain="切换整体设计并保存后，将清空之前的个性化选配，是否继续？"
        close={close}
        bottom={[
          { title: '取消', onPress: close },
          { title: '继续', onPress: page.switchSolution },
        ]}
      />
      <BottomButtonsAlert
        visible={dialog === 'leave'}
        contain="是否保存刚刚所做的修改？"
        close={close}
        bottom={[
          { title: '不保存', onPress: page.backPressed },
          { title: '保存', onPress: page.submitPlan },
        ]}
      />
      <BottomButtonsAlert
        single
        visible={dialog === 'tip'}
        close={close}
        bottom={[{ title: '好的', onPress: page.submitPlan }]}
        contain={
          <Text style={[Texts.txtColorBlack1Size14, styles.tip]}>
            各房间的<Text style={Texts.txtColorOrange1Size14}>硬装、软装</Text>均支持自由替换，别忘了在
            <Text style={Texts.txtColorOrange1Size14}>软硬装个性化选配</Text>步骤中进行选配哦
          </Text>
        }
      />
      <ChangeDesignModal
        showWindow={dialog === 'chooseLoan' || dialog === 'saveLoan'}
        hint="是否确认选择Solvi贷专用方案？该方案仅可用于申请装修贷款。待设计师按您的户型定制方案后，您可随时调整方案~"
        leftTitle="取消"
        rightTitle="确认"
        onClickClose={close}
        onRightClick={page.confirmLoan}
      />
      <BusyOverlay isBusy={preLoadingVisible} />
    </>
  );
}

const styles = StyleSheet.create({ tip: { paddingHorizontal: PreDimens.p40, lineHeight: PreDimens.p44 } });
