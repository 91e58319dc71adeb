import { Modal } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { paramsOf } from '@/component/page/paramsOf';
import { useBack } from '@/component/useBack';
import { recordsOf } from '@/services';
import { ChatEntry } from '@/services/chat';
import { Page } from '@/services/tracking';
import { layout, rightsColors, text } from '../components/look';
import { ValueRow } from '../components/StateBlockView';
import * as NewRightsImages from './NewRightsImages';
import { BROWN, DarkBarPage, TitledSheet } from './parts';
import type { Subsidies, SubsidyRecord } from './SubsidyApi';
import { recordLook } from './subsidyTexts';

function Row({ record, onPress }: { record: SubsidyRecord; onPress(): void }) {
  const { isMuted, state, stateColor, dateLabel } = recordLook(record);
  return (
    <Press style={[layout.row, styles.row]} onPress={onPress}>
      <View style={layout.fill}>
        <Text style={[styles.amount, isMuted && styles.muted]}>{`${record.subsidySettleAmount ?? 0}元`}</Text>
        {!isMuted && <Text style={text.note}>{`${dateLabel} ${record.subsidySettleDate ?? ''}`}</Text>}
      </View>
      <Text style={[text.plain, { color: stateColor }]}>{state}</Text>
      <Image source={NewRightsImages.right} style={styles.icon} />
    </Press>
  );
}

function RecordDetails({ record }: { record: SubsidyRecord }) {
  const { isMuted, isRecovery, state, stateColor, dateLabel } = recordLook(record);
  return (
    <View style={styles.details}>
      <Text style={[text.plain, text.centred, { color: stateColor }]}>{state}</Text>
      <Text style={[text.plain, styles.detailAmount]}>
        {record.status === 0 && <Text style={text.note}>{'预估补贴 '}</Text>}
        <Text style={[styles.amount, styles.large, isMuted && styles.muted]}>
          {record.subsidySettleAmount ?? 0}
        </Text>
        {' 元'}
      </Text>
      <ValueRow label={isRecovery ? '回收基数' : '补贴基数'} value={`${record.totalAmount ?? 0}元`} />
      <ValueRow label={isRecovery ? '回收利率' : '补贴利率'} value={record.subsidyRate} />
      {!isRecovery && <ValueRow label="补贴时长" value={`${record.subsidyDays ?? 0}天`} />}
      {!isRecovery && <ValueRow label={dateLabel} value={record.subsidySettleDate} />}
    </View>
  );
}

function SubsidiesSubsidiaryPage(props: ScreenProps<Subsidies>) {
  const params = paramsOf(props);
  const recoveries = recordsOf(params.decorationSubsidyRefundFront);
  const [isShowAlert, setIsShowAlert] = useState(false);
  const [isShowRecycling, setIsShowRecycling] = useState(false);
  // The record stays while the sheet slides out.
  const [sheet, setSheet] = useState<{ rowItem?: SubsidyRecord; isOpen: boolean }>({ isOpen: false });
  const back = useBack(props);

  const rows = (records: SubsidyRecord[]) =>
    records.map((rowItem, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: records have no id, and the list never changes
      <Row key={index} record={rowItem} onPress={() => setSheet({ rowItem, isOpen: true })} />
    ));
  const hideAlert = () => setIsShowAlert(false);

  return (
    <DarkBarPage
      title="补贴明细"
      right="客服"
      onTitleLeftClick={back}
      onRight={() => ChatEntry.push('补贴说明')}
    >
      <ScrollView style={layout.page}>
        <View style={styles.head}>
          <Press style={layout.row} hitSlop={12} onPress={() => setIsShowAlert(true)}>
            <Text style={[text.plain, styles.brown]}>装修补贴</Text>
            <Image source={NewRightsImages.prompt} style={styles.icon} />
          </Press>
          <Text style={[text.plain, styles.brown]}>
            <Text style={styles.large}>{params.totalAmount ?? 0}</Text>
            {' 元'}
          </Text>
        </View>
        {rows(recordsOf(params.decorationSubsidyNormalFront))}
        {!isShowRecycling && recoveries.length > 0 && (
          <Press onPress={() => setIsShowRecycling(true)}>
            <Text style={[text.note, text.centred, styles.remark]}>
              你有<Text style={styles.brown}>{recoveries.length}</Text>笔已回收装修补贴，点击展开
            </Text>
          </Press>
        )}
        {isShowRecycling && (
          <>
            {rows(recoveries)}
            <Text style={[text.note, styles.muted, styles.remark]}>
              补贴回收：之前的交款产生的装修补贴已发放之后，又发起部分退款或取消订单，需回收已发放的补贴。
            </Text>
          </>
        )}
      </ScrollView>
      <Modal.Alert
        type="view"
        visible={isShowAlert}
        title="装修补贴"
        contain={'装修补贴包含：待结算、待发放、已发放。\n仅供参考，实际以到账为准。'}
        bottom={[{ title: '好的', onPress: hideAlert }]}
        close={hideAlert}
      />
      <TitledSheet
        title="补贴详情"
        visible={sheet.isOpen}
        height={PreDimens.p652}
        onClose={() => setSheet({ ...sheet, isOpen: false })}
      >
        {sheet.rowItem && <RecordDetails record={sheet.rowItem} />}
      </TitledSheet>
    </DarkBarPage>
  );
}

export default Page({ name: '补贴说明', id: '_1000008' })(SubsidiesSubsidiaryPage);

const styles = StyleSheet.create({
  head: {
    height: PreDimens.p266,
    alignItems: 'center',
    justifyContent: 'center',
    gap: PreDimens.p10,
    backgroundColor: '#F7F1E5',
  },
  brown: { color: BROWN },
  large: { fontSize: PreDimens.p72, fontWeight: 'bold' },
  row: {
    height: PreDimens.p148,
    marginHorizontal: PreDimens.p40,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: rightsColors.line,
  },
  amount: { fontSize: PreDimens.p34, fontWeight: 'bold', color: '#404040' },
  muted: { color: '#BFBFBF' },
  icon: { width: PreDimens.p28, height: PreDimens.p28, marginLeft: PreDimens.p10 },
  remark: { margin: PreDimens.p40 },
  details: { paddingHorizontal: PreDimens.p48, gap: PreDimens.p8 },
  detailAmount: { marginBottom: PreDimens.p24, textAlign: 'center' },
});
