import { AlertModal } from 'dovra-design';
import { PreColors, PreDimens } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { StoredFlags } from '@/component/common/StoredFlags';
import { HouseAddressPrompt } from '@/component/sheet/HouseAddressPrompt';
import { HomeMessageHandler } from '../HomeMessageHandler';
import type { FrameHomeState, HomeView } from '../HomeView';
import { NewHomeService } from '../NewHomeService';
import { BankCardReminder } from './BankCardReminder';
import { HouseSwitch } from './HouseSwitch';
import { RightsWindow } from './RightsWindow';

interface WindowProps {
  home: HomeView<FrameHomeState>;
}

/** What the home has to say or to ask. Of several pieces of news one shows at a time. */
export function HomeWindows({ home }: WindowProps) {
  const { isShowRightsModal, voucher, workData, showHouseDialog } = home.state;
  const closePrompt = () => home.update({ showHouseDialog: false });
  const news = isShowRightsModal ? 'rights' : voucher ? 'voucher' : workData ? 'dates' : undefined;
  return (
    <>
      <HouseSwitch home={home} />
      <Feedback home={home} />
      <Acceptance home={home} />
      <HouseAddressPrompt
        showWindow={showHouseDialog}
        onClickClose={closePrompt}
        onRightClick={() => {
          closePrompt();
          HomeMessageHandler.redirectEditApartmentPage(home);
        }}
      />
      <RightsWindow home={home} visible={news === 'rights'} />
      <VoucherWindow home={home} visible={news === 'voucher'} />
      <NewDates home={home} visible={news === 'dates'} />
      <BankCardReminder home={home} />
    </>
  );
}

function VoucherWindow({ home, visible }: WindowProps & { visible: boolean }) {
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
  const close = () => home.update({ workData: null });
  const lines = workData?.itemList?.map(({ name, before, after }) => `${name}：${before} 改为 ${after}`);
  return (
    <AlertModal
      visible={visible}
      title="施工时间有调整"
      contain={lines?.join('\n')}
      bottom={[
        {
          title: '我知道了',
          onPress() {
            close();
            NewHomeService.confirmTimeChange(home, orderId);
          },
        },
      ]}
    />
  );
}

function Acceptance({ home }: WindowProps) {
  const close = () => home.update({ openWindow: undefined });
  return (
    <AlertModal
      visible={home.state.openWindow === 'acceptance'}
      close={close}
      title="确认验收通过？"
      contain="验收通过后，新家进入售后维保阶段"
      bottom={[
        { title: '再看看', onPress: close },
        {
          title: '验收通过',
          onPress() {
            close();
            NewHomeService.submitCheck(home, '', 1);
          },
        },
      ]}
    />
  );
}

/** What is wrong with the finished home, in the owner's words. */
function Feedback({ home }: WindowProps) {
  const [text, setText] = useState('');
  const close = () => home.update({ openWindow: undefined });
  return (
    <AlertModal
      visible={home.state.openWindow === 'feedback'}
      close={close}
      title="反馈问题"
      contain={() => (
        <TextInput
          multiline
          value={text}
          onChangeText={setText}
          placeholder="哪里不满意？我们马上整改"
          placeholderTextColor={PreColors.Grey.grey_12}
          style={styles.field}
        />
      )}
      bottom={[
        { title: '取消', onPress: close },
        {
          title: '提交',
          disabled: !text.trim(),
          onPress() {
            close();
            setText('');
            NewHomeService.submitCheck(home, text.trim(), 0);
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
