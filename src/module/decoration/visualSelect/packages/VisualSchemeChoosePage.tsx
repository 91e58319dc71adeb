/*
 * Leads through two steps on one page, first the hard packages and then the soft ones, by
 * switching the list that the grid shows. Just the step is local; the chosen ids live in the
 * visual model, so they survive going back a step. After the second step the model looks for a
 * solution for the ids. If there is one, the experience takes the place of this page, otherwise a
 * toast appears and the user can choose again.
 */
import { Toast } from 'dovra-design';
import { PreColors, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { useLandscape } from '@/component/page/useLandscape';
import { usePageScope } from '@/component/page/usePageScope';
import { useBackPressed } from '@/component/useBackPressed';
import { useVisual, visual } from '../model/visualSelectModel';
import { tabTop } from '../stage/BackArrow';
import { PillButton } from '../stage/PillButton';
import * as Images from '../VisualSelectImages';
import { PackageCardGrid } from './PackageCardGrid';
import { PackageCatalogue } from './PackageCatalogue';
import { bandButton, PackageScreen } from './PackageScreen';

/** First a hard package, then perhaps a soft one. */
export default function VisualSchemeChoosePage({ navigation }: ScreenProps) {
  const scope = usePageScope();
  const { turnBack, stayTurned } = useLandscape({ hidesStatusBar: true });
  const schemeIds = useVisual((state) => state.schemeIds);
  const [step, setStep] = useState<1 | 2>(1);
  // Picks the list, the chosen id and the React key of the grid. The changed key mounts a new grid
  // for the second step, so it starts at the top instead of at the old scroll position.
  const key = step === 1 ? 'hardBase' : 'softBase';

  // Serves both the arrow and the system's back action. It leaves the page from either step; the
  // way from step 2 to step 1 is the separate button.
  const back = () =>
    scope.leave(() => {
      turnBack();
      leavePage(navigation, { to: 'pop' });
    });
  useBackPressed(navigation, back);

  // Calls stayTurned where back calls turnBack, as the two exits treat the orientation
  // differently. Since replace is used, going back from the experience doesn't return here.
  const openExperience = () => {
    stayTurned();
    navigation.replace('VisualExperiencePage', { experienceVirtual: true, localFrom: 'HomePage' });
  };
  // Step 1 insists on a hard package. Step 2 doesn't check for a soft one but leaves the verdict
  // to the lookup, whose result arrives in the callback.
  const next = () => {
    if (step === 2)
      visual.calculateSolutionId((found) =>
        found ? scope.leave(openExperience) : Toast.info('硬装和软装套餐暂无对应方案'),
      );
    else if (schemeIds.hardBase) setStep(2);
    else Toast.info('请选择硬装套餐');
  };

  return (
    <PackageScreen
      title="选择套餐"
      onBack={back}
      buttons={
        <>
          {step === 2 && (
            <PillButton
              label="返回上一步"
              outline={PreColors.white}
              style={bandButton}
              onPress={() => setStep(1)}
            />
          )}
          <PillButton label="下一步" style={bandButton} onPress={next} />
        </>
      }
    >
      <Image
        aria-label={`第${step}步`}
        source={step === 1 ? Images.step_hard : Images.step_soft}
        style={styles.steps}
      />
      <PackageCardGrid
        key={key}
        dataList={PackageCatalogue[key]}
        componentTop={tabTop + 45}
        selectId={schemeIds[key]}
        click={visual.saveSchemeIdsByPackages}
      />
    </PackageScreen>
  );
}

/**
 * The picture of the steps ends at tabTop + 32 (10 + 22), which leaves 13 above the grid that
 * starts at tabTop + 45.
 */
const styles = StyleSheet.create({
  steps: { position: 'absolute', top: tabTop + 10, alignSelf: 'center', width: 280, height: 22 },
});
