import type { ScreenProps } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { paramsOf } from '@/component/page/paramsOf';
import { TabPager } from '@/component/tabs/TabPager';
import { Title } from '@/component/title/Title';
import { useBackPressed } from '@/component/useBackPressed';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import { ConstructionPlanSection } from './ConstructionPlanSection';
import { ConstructionProcessSection } from './ConstructionProcessSection';
import { CraftStandardSection } from './CraftStandardSection';
import { DecorationGuaranteeSection } from './DecorationGuaranteeSection';
import { ParticipationSection } from './ParticipationSection';
import { QualityControlSection } from './QualityControlSection';
import { UserCaseSection } from './UserCaseSection';

export interface QualityEngineeringParams {
  /** The tab that shows first; a text when a link opened the page. */
  seletcedIndex?: number | string;
  localFrom?: string;
}

const sections = {
  施工流程: ConstructionProcessSection,
  工艺标准: CraftStandardSection,
  质量管控: QualityControlSection,
  施工计划: ConstructionPlanSection,
  装修保障: DecorationGuaranteeSection,
  用户案例: UserCaseSection,
  您的参与: ParticipationSection,
};
const labels = Object.keys(sections) as (keyof typeof sections)[];

const name = 'Kelvra品质工程';

function QualityEngineeringPage(props: ScreenProps<QualityEngineeringParams>) {
  const { navigation } = props;
  const [{ seletcedIndex = 0, localFrom }] = useState(() => paramsOf<QualityEngineeringParams>(props));
  const back = () => {
    if (localFrom === HomeFrameConst.homepage) FunNativeUtils.hideTabBar(false);
    leavePage(navigation, { to: 'pop' });
    FunNativeUtils.popTracker(1);
  };
  useBackPressed(navigation, back);

  return (
    <View style={styles.page}>
      <Title title={name} onLeftClick={back} />
      <TabPager
        labels={labels}
        initialPage={Number(seletcedIndex)}
        renderPage={(index) => {
          const Section = sections[labels[index]!];
          return <Section navigation={navigation} />;
        }}
      />
    </View>
  );
}

export default Page({ name })(QualityEngineeringPage);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
