/*
 * Gathers the dialogs of the signed checklist and shows the one that the `dialog` value names. As
 * that is a single value, two of those four can't be open at once; the notice after the consent
 * follows `hasStarted` instead. No state is kept here: the buttons call back to the page, which
 * closes a dialog or moves on to the next by changing the value.
 */
import { AlertModal, Colors } from 'dovra-design';
import { PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { TipDialog } from '@/component/dialog/TipDialog';
import { FunNativeUtils } from '@/services';
import { RightsUpgradeReminder } from '../../solution/components/RightsUpgradeReminder';
import { type ChecklistDialog, confirmationLines, type Rights } from './confirmation';

interface ChecklistDialogsProps {
  /**
   * Undefined means that none of the four is open.
   */
  dialog?: ChecklistDialog;
  hasStarted?: boolean;
  rights: Rights;
  /**
   * Goes to `confirmationLines`, which takes the longer text above 90 days.
   */
  leaveRoomDays?: number | string;
  close(): void;
  /**
   * The left button of the rights reminder; the right one just closes it and leaves the scheme
   * unconfirmed.
   */
  onSkipRights(): void;
  onConfirm(): void;
  onStartWork(): void;
  onDone(): void;
}

export function ChecklistDialogs({ dialog, rights, close, ...props }: ChecklistDialogsProps) {
  // Closes the loan dialog before handing over to the customer service, so that it isn't still
  // open when the user comes back.
  function openChat() {
    close();
    FunNativeUtils.redirectService(JSON.stringify({ chatSkillGroup: 0 }));
  }
  // `?? undefined` turns a null amount into an absent prop but lets a 0 through. The confirmation
  // lines serve as their own React keys, so no two of them may be equal.
  return (
    <>
      <TipDialog
        showWindow={dialog === 'loan'}
        isShowTitle={false}
        knowText="我知道了"
        close={close}
        content={
          <Text>
            此方案中包含贷款专用方案，不能用于施工交付。须修改方案后再进行确认操作，如有问题，请联系
            <Text role="link" onPress={openChat} style={styles.link}>
              在线客服
            </Text>
          </Text>
        }
      />
      <RightsUpgradeReminder
        showWindow={dialog === 'rights'}
        upGradeCouponAmount={rights.upGradeCouponAmount ?? undefined}
        upgradeDisAmount={rights.upItemDeAmount ?? undefined}
        leftButton={props.onSkipRights}
        rightButton={close}
      />
      <AlertModal
        visible={dialog === 'confirm'}
        title="确认方案"
        close={close}
        contain={
          <View style={styles.lines}>
            {confirmationLines(props.leaveRoomDays).map((line) => (
              <Text key={line} style={styles.line}>
                {line}
              </Text>
            ))}
          </View>
        }
        bottom={[
          { title: '确认方案', onPress: props.onConfirm },
          { title: '我再想想', onPress: close },
        ]}
      />
      <TipDialog
        showWindow={dialog === 'startWork'}
        title="温馨提示"
        content="同意开工后，我们将根据您已认可的方案清单，安排采购和施工计划哦。"
        tips="（如开工后您本人提出调整清单内容，需要承担相应差价）"
        leftText="同意开工"
        rightText="稍后再说"
        anewChoice={props.onStartWork}
        close={close}
      />
      <TipDialog
        showWindow={props.hasStarted}
        isShowTitle={false}
        content="恭喜您已确认开工，近期会有施工专人管家“Kel师傅”与您确认详细事项。"
        knowText="我知道了"
        close={props.onDone}
      />
    </>
  );
}

const { p12, p28, p40, p42 } = PreDimens;

const styles = StyleSheet.create({
  link: { color: Colors.Orange, textDecorationLine: 'underline' },
  lines: { gap: p12, paddingHorizontal: p40 },
  line: { fontSize: p28, lineHeight: p42, color: Colors.Dark },
});
