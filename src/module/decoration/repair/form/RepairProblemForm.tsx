import { type Navigation, PreColors, PreDimens, PreTouchLayout } from 'pre_box';
import { useRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { BackController } from '@/component/BackController';
import { PhotoPickerGrid } from '@/component/camera/PhotoPickerGrid';
import { PopUpWindow } from '@/component/dialog/PopUpWindow';
import { useChangingPage } from '@/component/page';
import { BusyOverlay } from '@/component/page/views/BusyOverlay';
import { AfterSalesImages } from '@/component/res';
import { BottomBar } from '../BottomBar';
import type { MaintenanceInfo } from '../MaintainService';
import { AddressRow, ContactField } from './contactRows';
import { fillForm, MAX_DESCRIPTION, RepairFormAction, type RepairParams } from './RepairFormAction';
import { UnpaidOrderNotice } from './UnpaidOrderNotice';

interface RepairProblemFormProps {
  navigation: Navigation<RepairParams>;
  info: MaintenanceInfo;
  params: RepairParams;
  onSaved(): void;
  onBack(): void;
}

export function RepairProblemForm({ navigation, info, params, onSaved, onBack }: RepairProblemFormProps) {
  const form = useChangingPage(fillForm(info, params));
  const { textContent, contactName, contactPhoneNumber, house, paidHouse } = form.state;
  const scroll = useRef<ScrollView>(null);
  const submit = (isConform?: boolean) => {
    form.setState({ isHaveRepair: false });
    RepairFormAction.submit(form, params, onSaved, isConform);
  };

  const keepHouse = () => form.setState({ house: paidHouse, paidHouse: undefined });

  return (
    <>
      <ScrollView ref={scroll} keyboardShouldPersistTaps="handled" style={styles.column}>
        {house?.afterExpiryDate ? (
          <View style={styles.strip}>
            <Image source={AfterSalesImages.repair_problem_tip} style={styles.icon} />
            <Text style={styles.stripText}>您的订单已超过质保期，维修将产生费用，请知晓！</Text>
          </View>
        ) : null}
        <View style={[styles.block, styles.problem]}>
          <TextInput
            multiline
            placeholder="请简单描述您的问题"
            placeholderTextColor={PreColors.Grey.grey_21}
            maxLength={MAX_DESCRIPTION}
            value={textContent}
            onChangeText={(text) => form.setState({ textContent: text.slice(0, MAX_DESCRIPTION) })}
            style={styles.description}
          />
          <Text style={[styles.hint, styles.pictureHint]}>上传1~9张图片能让我们更快地处理~</Text>
          <PhotoPickerGrid
            navigation={navigation}
            type={params.type}
            maintainUrls={params.caseInfo?.maintainUrls}
            onImageSelectCallBack={(imageSave) => form.setState({ imageSave })}
          />
        </View>
        <View style={styles.block}>
          <Text style={styles.hint}>我们会在24小时内与您联系，请保持电话畅通哦~</Text>
          <ContactField
            label="联 系 人："
            value={contactName}
            onChangeText={(text) => form.setState({ contactName: text })}
            onFocus={() => scroll.current?.scrollTo({ y: PreDimens.p230 })}
          />
          <ContactField
            label="联系电话："
            keyboardType="numeric"
            maxLength={11}
            value={contactPhoneNumber}
            onChangeText={(text) => form.setState({ contactPhoneNumber: text })}
            onFocus={() => scroll.current?.scrollTo({ y: PreDimens.p330 })}
          />
          <AddressRow
            houses={info.maintainList ?? []}
            house={house}
            repairAddress={params.repairAddress}
            onChange={(chosen) => form.setState({ house: chosen, paidHouse: house })}
          />
        </View>
        <PreTouchLayout onPress={() => navigation.navigate('GuaranteePolicyPage')} style={styles.block}>
          <View style={styles.policy}>
            <Text style={styles.policyText}>您还可以点击这里了解详细的Kelvra保修政策~</Text>
            <Image source={AfterSalesImages.right_arrow} style={styles.icon} />
          </View>
        </PreTouchLayout>
        <View style={styles.filler} />
      </ScrollView>
      <BottomBar text="提交" onPress={() => submit()} />
      <BusyOverlay isBusy={form.state.showPreLoading} />
      <PopUpWindow
        showWindow={form.state.isHaveRepair}
        title="该房产有报修在进行中，仍要提交极速报修吗?"
        leftText="算了"
        leftClick={() => form.setState({ isHaveRepair: false })}
        rightText="确认"
        rightClick={() => submit(true)}
      />
      {!house?.fundProcessComplete && (
        <UnpaidOrderNotice
          submitBtnCallBack={paidHouse ? keepHouse : BackController.backNative}
          onBack={paidHouse ? keepHouse : onBack}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  column: { backgroundColor: PreColors.bgNormal },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: PreDimens.p10,
    paddingHorizontal: PreDimens.p30,
    paddingVertical: PreDimens.p18,
    backgroundColor: PreColors.bgOrange3,
  },
  stripText: { flex: 1, fontSize: PreDimens.p24, color: PreColors.tvOrange4 },
  icon: { width: PreDimens.p28, height: PreDimens.p28 },
  block: { marginBottom: PreDimens.p20, paddingHorizontal: PreDimens.p30, backgroundColor: PreColors.white },
  problem: { paddingLeft: 10, paddingRight: 0, paddingBottom: PreDimens.p30 },
  description: {
    height: PreDimens.p220,
    paddingVertical: PreDimens.p20,
    paddingLeft: PreDimens.p10,
    paddingRight: PreDimens.p30,
    textAlignVertical: 'top',
    fontSize: PreDimens.p28,
    color: PreColors.tvBlack4,
  },
  hint: { marginTop: PreDimens.p24, fontSize: PreDimens.p24, color: PreColors.light_orange },
  pictureHint: { marginLeft: PreDimens.p10 },
  policy: { flexDirection: 'row', alignItems: 'center', height: PreDimens.p96 },
  policyText: { flex: 1, fontSize: PreDimens.p26, color: PreColors.tvGray },
  filler: { height: PreDimens.p300 },
});
