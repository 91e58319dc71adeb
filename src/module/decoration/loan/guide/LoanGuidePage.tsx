import { statusBarHeight } from '@kelvra/platform';
import { BackPress, Pager, Press } from 'dovra-design/core';
import { PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { MainButton } from '@/component/form/buttons';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { useBack } from '@/component/useBack';
import * as LoanImages from '../LoanImages';
import type { LoanParams } from '../LoanParams';
import { LoanIntroduceView, LoanQuestionsView, LoanStepsView } from './panes';

const panes = [LoanIntroduceView, LoanStepsView, LoanQuestionsView];

function renderPane(index: number) {
  const Pane = panes[index];
  return <Pane />;
}

/** Introduces the loan to a first applicant. The application takes its place, so back leads to the opener. */
export default function LoanGuidePage(props: ScreenProps<LoanParams>) {
  const { navigation } = props;
  const { backPressed, ...params } = paramsOf<LoanParams & { backPressed?: unknown }>(props);
  const scope = usePageScope();
  const pager = useRef<Pager>(null);
  const [index, setIndex] = useState(0);
  const back = useBack({ navigation }, { to: 'pop' });
  const apply = (): void => scope.leave(() => navigation.replace('LoanDetailPage', params));
  return (
    <View style={PreStyles.container}>
      <Pager
        ref={pager}
        count={panes.length}
        renderPage={renderPane}
        onPage={setIndex}
        style={styles.pager}
      />
      <BackPress onPress={back} style={[styles.corner, styles.back]}>
        <Image source={LoanImages.ic_back} style={styles.arrow} />
      </BackPress>
      {index < panes.length - 1 ? (
        <Press
          aria-label="下一页"
          onPress={() => pager.current?.setPage(index + 1)}
          style={[styles.corner, styles.next]}
        >
          <Image
            source={index ? LoanImages.ic_loan_page_next_2 : LoanImages.ic_loan_page_next_1}
            style={styles.arrow}
          />
        </Press>
      ) : null}
      <MainButton isBar text="立即申请" onPress={apply} />
    </View>
  );
}

const { p20, p30, p40 } = PreDimens;

const styles = StyleSheet.create({
  pager: { flex: 1 },
  corner: { position: 'absolute', top: statusBarHeight(), paddingHorizontal: p30, paddingVertical: p20 },
  back: { left: 0 },
  next: { right: 0 },
  arrow: { width: p40, height: p40 },
});
