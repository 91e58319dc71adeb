/*
 * Draws the dialog about member rights: a gradient card with the grade's picture, a button to the
 * rights, a loan link if `rightMine` has a loan, and a close button below the card. It holds no
 * state and changes none directly. Every way out goes to its own `HomeMessageHandler` method:
 * back, close, view rights and loan details. Whoever adds another way out has to route it through
 * a handler as well, since the component cannot hide itself.
 */
import { Button } from 'dovra-design';
import { DialogWindow, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text } from 'react-native';
import { GradientView } from '@/component/basic/GradientView';
import { gradeLabel } from '../../mainFrame/gradeLabel';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';
import { HomeMessageHandler } from '../HomeMessageHandler';
import type { FrameHomeState, HomeView } from '../HomeView';

interface RightsWindowProps {
  home: HomeView<FrameHomeState>;
  /**
   * Decided by the parent and not read from `isShowRightsModal` here, because the dialog has to
   * wait while a voucher or new dates are already showing.
   */
  visible: boolean;
}

/** Tells the owner once what the order's member grade gives. */
export function RightsWindow({ home, visible }: RightsWindowProps) {
  const { showRightsModalGradeId, rightMine } = home.state;
  // A grade without a picture gives a falsy label; the image is then left out and the card starts
  // with the title.
  const label = gradeLabel(showRightsModalGradeId);
  return (
    <DialogWindow
      visible={visible}
      animation="fade"
      shade="rgba(0,0,0,0.8)"
      label="会员权益"
      onBack={() => HomeMessageHandler.rightsModalOnRequestClose(home)}
    >
      <GradientView color={['#FFF4E8', '#FFFFFF']} style={styles.card}>
        {label ? <Image source={label} style={styles.label} /> : null}
        <Text style={styles.title}>您的专属礼遇已生效</Text>
        <Text style={styles.text}>贷款贴息、现金礼金与装修保障，看看有哪些属于您</Text>
        <Button
          onPress={() => HomeMessageHandler.rightsModalHandleSkipRights(home)}
          titleStyle={styles.buttonText}
          style={styles.button}
        >
          查看权益
        </Button>
        {rightMine?.loan ? (
          <Press guard={500} onPress={() => HomeMessageHandler.rightsModalHandleSkipLoanDetailPage(home)}>
            <Text style={styles.loan}>了解装修贷款</Text>
          </Press>
        ) : null}
      </GradientView>
      <Press
        aria-label="关闭"
        onPress={() => HomeMessageHandler.rightsModalOnClose(home, true)}
        style={styles.close}
      >
        <Image source={DecorationHomeImages.rights_modal_close} style={styles.closeMark} />
      </Press>
    </DialogWindow>
  );
}

/**
 * `overflow: 'hidden'` clips the gradient to the card's round corners. The padding of `close`
 * belongs to the pressable area: a mark of 64 with 16 on both sides gives a target of 96.
 */
const styles = StyleSheet.create({
  card: {
    width: PreDimens.p560,
    alignItems: 'center',
    borderRadius: PreDimens.p40,
    overflow: 'hidden',
    paddingVertical: PreDimens.p60,
    paddingHorizontal: PreDimens.p50,
  },
  label: { width: PreDimens.p222, height: PreDimens.p66 },
  title: {
    marginTop: PreDimens.p40,
    fontSize: PreDimens.p38,
    fontWeight: 'bold',
    color: PreColors.Brown.brown_9,
  },
  text: {
    marginTop: PreDimens.p16,
    fontSize: PreDimens.p26,
    lineHeight: PreDimens.p40,
    textAlign: 'center',
    color: PreColors.Brown.brown_3,
  },
  button: {
    width: PreDimens.p400,
    height: PreDimens.p88,
    marginTop: PreDimens.p50,
    borderRadius: PreDimens.p44,
  },
  buttonText: { fontSize: PreDimens.p30 },
  loan: { marginTop: PreDimens.p30, fontSize: PreDimens.p26, color: PreColors.Orange.orange_4 },
  close: { marginTop: PreDimens.p40, padding: PreDimens.p16 },
  closeMark: { width: PreDimens.p64, height: PreDimens.p64 },
});
