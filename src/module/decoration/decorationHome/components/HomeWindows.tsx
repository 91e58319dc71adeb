/*
 * Draws the dialogs of the home screen from `home.state` and writes the owner's answers back
 * through `home.update`. Rights, voucher and new dates share one slot: `HomeWindows` works out
 * which of them are due and passes `visible` to the one it picked. The questions, the feedback
 * form and the missing-design notice depend on their own state fields instead, mostly
 * `openWindow`, which holds a single name, so opening one of those closes another. Handlers close
 * their dialog first and then start the action, so a dialog opened by that action is not wiped by
 * the close.
 */
import { AlertModal } from 'dovra-design';
import { Press, useLater } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useRef, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { StoredFlags } from '@/component/common/storage/StoredFlags';
import { HouseAddressPrompt } from '@/component/sheet/HouseAddressPrompt';
import { cancelOldDesign } from '../designOrder';
import { HomeMessageHandler } from '../HomeMessageHandler';
import type { FrameHomeState, HomeView } from '../HomeView';
import { NewHomeService } from '../NewHomeService';
import { HouseSwitch } from './HouseSwitch';
import { RightsWindow } from './RightsWindow';

type News = 'rights' | 'voucher' | 'dates';

type Home = HomeView<FrameHomeState>;

interface WindowProps {
  home: Home;
}

/** The home's dialogs. When several are due, one shows at a time. */
export function HomeWindows({ home }: WindowProps) {
  const isLater = useLater();
  const { isShowRightsModal, voucher, workData, showHouseDialog } = home.state;
  const closePrompt = () => home.update({ showHouseDialog: false });
  // For the voucher and the dates, null means there is nothing to show. With a voucher and new
  // dates both set, `due` is false, true, true and the voucher goes first.
  const due = { rights: isShowRightsModal, voucher: voucher !== null, dates: workData !== null };
  const isDue = (news?: News) => news !== undefined && due[news];
  // A ref suffices because the choice is made during the render that uses it. If the voucher is
  // showing and the rights become due, `isDue` still holds for the voucher, so it stays; the
  // rights follow once `voucher` is null.
  const shown = useRef<News>(undefined);
  // The first one stays until it is dismissed.
  if (!isDue(shown.current)) shown.current = (['rights', 'voucher', 'dates'] as const).find(isDue);
  // Returns after the hooks, so their order is the same in every render.
  if (!isLater) return null;
  return (
    <>
      <HouseSwitch home={home} />
      <Feedback key={home.state.orderId} home={home} />
      <Question home={home} about="accept" />
      <Question home={home} about="replaceDesign" />
      <MissingDesign home={home} />
      <HouseAddressPrompt
        showWindow={showHouseDialog}
        onClickClose={closePrompt}
        onRightClick={() => {
          closePrompt();
          HomeMessageHandler.redirectEditApartmentPage(home);
        }}
      />
      <RightsWindow home={home} visible={shown.current === 'rights'} />
      <VoucherWindow home={home} visible={shown.current === 'voucher'} />
      <NewDates home={home} visible={shown.current === 'dates'} />
    </>
  );
}

function VoucherWindow({ home, visible }: WindowProps & { visible: boolean }) {
  // This component is rendered without a voucher too, so the empty object keeps the destructuring
  // from failing. An amount of 50 gives `优惠券 ¥50` when the name is undefined; an amount of 0 or
  // none gives the name alone, and a missing date drops the second line.
  const { voucherName = '优惠券', amount, expireDate } = home.state.voucher ?? {};
  const close = () => {
    StoredFlags.saveScreenPage();
    home.update({ voucher: null });
  };
  return (
    <AlertModal
      visible={visible}
      close={close}
      title="送您一张优惠券"
      contain={[amount ? `${voucherName} ¥${amount}` : voucherName, expireDate && `有效期至${expireDate}`]
        .filter(Boolean)
        .join('\n')}
      bottom={[{ title: '收下', onPress: close }]}
    />
  );
}

function NewDates({ home, visible }: WindowProps & { visible: boolean }) {
  const { workData, orderId } = home.state;
  // Gives two lines per item: its name, then `5月1日 改为 5月3日`. If one of the two dates is missing,
  // the other stands without `改为`.
  const lines = workData?.itemList?.flatMap(({ name, before, after }) => [
    name,
    [before, after].filter(Boolean).join(' 改为 '),
  ]);
  // No `close` is passed and `workData` is not cleared here; the button hands over to
  // `confirmTimeChange`, and the dialog stays due until `workData` is null.
  return (
    <AlertModal
      visible={visible}
      title="施工时间有调整"
      contain={lines?.join('\n')}
      bottom={[{ title: '我知道了', onPress: () => NewHomeService.confirmTimeChange(home, orderId) }]}
    />
  );
}

/**
 * The keys double as values of `openWindow`. The order of `answers` matters: the first one backs
 * out, the second one runs `act`.
 */
const questions = {
  accept: {
    title: '确认验收通过？',
    text: '验收通过后，新家进入售后维保阶段',
    answers: ['再看看', '验收通过'],
    // Acceptance sends an empty text with 1, while the feedback form sends its text with 0.
    act: (home: Home) => NewHomeService.submitCheck(home, '', 1),
  },
  replaceDesign: {
    title: '换成您上次挑选的方案？',
    text: '订单现在的方案将被取消',
    answers: ['再想想', '换成它'],
    act: (home: Home) => home.state.orderId && cancelOldDesign(home, home.state.orderId),
  },
};

/** Asks before a step that can't be taken back. */
function Question({ home, about }: WindowProps & { about: keyof typeof questions }) {
  const { title, text, answers, act } = questions[about];
  const close = () => home.update({ openWindow: undefined });
  const confirm = () => {
    close();
    act(home);
  };
  return (
    <AlertModal
      visible={home.state.openWindow === about}
      close={close}
      title={title}
      contain={text}
      bottom={[
        { title: answers[0], onPress: close },
        { title: answers[1], onPress: confirm },
      ]}
    />
  );
}

function MissingDesign({ home }: WindowProps) {
  const { missingDesign } = home.state;
  // The text stays while the dialog fades out.
  const shown = useRef(missingDesign);
  // When `missingDesign` becomes undefined, the ref keeps the last one, so `reason` is still there
  // to draw.
  shown.current = missingDesign ?? shown.current;
  const close = () => home.update({ missingDesign: undefined });
  return (
    <AlertModal
      visible={missingDesign !== undefined}
      close={close}
      title="订单现在没有方案"
      contain={shown.current?.reason}
      bottom={[
        { title: '稍后再说', onPress: close },
        {
          title: '重新提交',
          onPress() {
            close();
            // Reads the value captured by this render, so the `close` just before does not take
            // `order` away.
            missingDesign?.order();
          },
        },
      ]}
    />
  );
}

/** What is wrong with the finished home, in the owner's words. */
function Feedback({ home }: WindowProps) {
  // The draft outlives closing, as the component stays mounted. The parent keys it by `orderId`,
  // so another order starts with an empty field.
  const [text, setText] = useState('');
  const close = () => home.update({ openWindow: undefined });
  return (
    <AlertModal
      visible={home.state.openWindow === 'feedback'}
      close={close}
      title="反馈问题"
      contain={() => (
        // Swallows presses, which would otherwise reach the backdrop and close the dialog.
        <Press role="none" accessible={false}>
          <TextInput
            multiline
            value={text}
            onChangeText={setText}
            placeholder="哪里不满意？我们马上整改"
            placeholderTextColor={PreColors.Grey.grey_12}
            style={styles.field}
          />
        </Press>
      )}
      bottom={[
        { title: '取消', onPress: close },
        {
          title: '提交',
          disabled: !text.trim(),
          onPress() {
            close();
            // The field is emptied in the callback and not on pressing, so the text is still there
            // if the callback is never run.
            NewHomeService.submitCheck(home, text.trim(), 0, () => setText(''));
          },
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    alignSelf: 'stretch',
    height: PreDimens.p200,
    marginHorizontal: PreDimens.p40,
    borderRadius: PreDimens.p12,
    padding: PreDimens.p24,
    fontSize: PreDimens.p28,
    textAlignVertical: 'top',
    color: PreColors.Brown.brown_9,
    backgroundColor: PreColors.Grey.grey_10,
  },
});
