import { leavePage } from '@/component/leavePage';
import '../../models';
import './supplementaryMaterial';
import { Toast } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { AlertModalV2 } from '@/component/dialog/AlertModalV2';
import { loadingToast, usePageScope } from '@/component/page';
import { Title } from '@/component/title';
import { failText, ServiceError } from '@/services';
import { useStore, useVisitStore } from '../../../store';
import { DemandBottomBar } from '../../components/DemandBottomBar';
import { DemandStepHeader } from '../../components/DemandStepHeader';
import { looks } from '../../components/demandLooks';
import { MoreNeedsForm } from '../../moreNeeds/MoreNeedsForm';

/** Staff add text and pictures to a submitted demand, on a page that looks like the wizard's last step. */
export default function SupplementaryMaterialPage({ navigation }: ScreenProps) {
  const model = useVisitStore().dispatch.supplementaryMaterial;
  const { description, documents } = useStore((root) => root.supplementaryMaterial);
  const scope = usePageScope();
  const [showAlertModal, setShowAlertModal] = useState(false);
  const closeDialog = () => setShowAlertModal(false);
  const back = () => leavePage(navigation);

  useEffect(() => () => void model.cleanData(), [model]);

  function save() {
    closeDialog();
    void scope.write((step) => model.supplyDatum(step), {
      // It replaces what the record has.
      once: false,
      onBusy: loadingToast,
      onSuccess: () => scope.leave(back),
      onError: (error) =>
        Toast.info(error instanceof ServiceError ? failText(error) : '图片上传失败，请稍后再试'),
    });
  }

  return (
    <View style={looks.page}>
      <Title title="设计我家" onLeftClick={back} />
      <ScrollView keyboardShouldPersistTaps="handled">
        <DemandStepHeader stepIndex={3} />
        <MoreNeedsForm
          {...{ navigation, description, documents }}
          showsTrueLength
          onChange={model.setState}
        />
      </ScrollView>
      <DemandBottomBar isSupplement onPress={() => setShowAlertModal(true)} />
      <AlertModalV2
        visible={showAlertModal}
        title="确定当前选择？"
        contain="已对各房间进行了配置，确定后将尽快为您设计专属方案"
        close={closeDialog}
        bottom={[
          { title: '重新选择', onPress: closeDialog },
          { title: '确定', onPress: save },
        ]}
      />
    </View>
  );
}
