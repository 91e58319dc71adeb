import type { LeavingNavigation } from '@/component/leavePage';
import '../models';
import { PageContainer } from 'dovra-design';
import type { Navigation } from 'pre_box';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePageScope } from '@/component/page';
import { useRecovery } from '@/component/page/useRecovery';
import { useNewest } from '@/services/bus/useNewest';
import { useStore, useVisitStore } from '../../store';
import { BackToTop } from '../components/BackToTop';
import { ConfirmDemandDialog } from '../components/ConfirmDemandDialog';
import { DemandStepPage } from '../components/DemandStepPage';
import { STEP_HEADER_HEIGHT } from '../components/demandLooks';
import { type ListScroll, useIsPast, useListScroll } from '../components/listScroll';
import { useIsStaff } from '../components/useIsStaff';
import { trackDemand } from '../demandTracking';
import { StyleColorFilterModal } from '../style/StyleColorFilterModal';
import { commitDesignDemandV3, commitDesignDemandV3ForTaocan } from '../submitDemand';
import { CaseList } from './CaseList';
import { ChosenCaseBar } from './ChosenCaseBar';
import { DnaSortList } from './DnaSortList';
import { DnaStyleSortBar, type FilterLayer } from './DnaStyleSortBar';

interface CaseListPageProps {
  navigation: Omit<Navigation, 'state'> & LeavingNavigation;
  /** Above the sort bar. */
  header: ReactNode;
  /** The cases are a store's packages. */
  isTaocan?: boolean;
  /** Loads the first page, and whatever that needs. */
  loadData(): Promise<void>;
  children?: ReactNode;
}

const SCROLL_TIME = 100;

function Pinned({ scroll, from, children }: { scroll: ListScroll; from: number; children: ReactNode }) {
  return useIsPast(scroll, from) ? <View style={styles.pinned}>{children}</View> : null;
}

/** Whole-house cases to filter, sort, choose from and submit. */
export function CaseListPage({ navigation, header, isTaocan, loadData, children }: CaseListPageProps) {
  const { dispatch, getState } = useVisitStore();
  const { theThirdEasyStepModel: model, secondStepModel: style } = dispatch;
  const status = useStore(({ theThirdEasyStepModel }) => theThirdEasyStepModel.indicator.status);
  const hasChoice = useStore(({ theThirdEasyStepModel }) => theThirdEasyStepModel.dnaId !== 0);
  const isStaff = useIsStaff();
  const scope = usePageScope();
  const scroll = useListScroll();
  const [barOffset, setBarOffset] = useState(STEP_HEADER_HEIGHT);
  const [layer, setLayer] = useState<FilterLayer>();
  const [isConfirming, setIsConfirming] = useState(false);

  const firstLoad = useNewest(loadData);
  useEffect(() => {
    firstLoad();
    return () => void model.clearProductList();
  }, [firstLoad, model]);
  useRecovery(loadData, model.boardFailure);

  const toggle = (pressed: FilterLayer) => {
    const isAboveBar = scroll.offset() < barOffset;
    if (isAboveBar) scroll.scrollTo(barOffset);
    scope.after(isAboveBar ? SCROLL_TIME : 0, () => setLayer(layer === pressed ? undefined : pressed));
  };
  const reload = () => {
    scroll.scrollTo(barOffset);
    loadData();
    setLayer(undefined);
  };
  const closeFilter = () => {
    const { styleName, colorsStr } = getState().secondStepModel;
    trackDemand.filter({ sel_value: styleName ?? colorsStr });
    reload();
  };
  const complete = () => {
    style.getGlobalData();
    if (isStaff) navigation.navigate('TheFourStepComponent', isTaocan ? { isTaocan } : {});
    else {
      trackDemand.complete();
      setIsConfirming(true);
    }
  };
  const submit = () => {
    model.videoDidEndPlay();
    (isTaocan ? commitDesignDemandV3ForTaocan : commitDesignDemandV3)({ navigation, scope });
  };

  const sortBar = <DnaStyleSortBar openLayer={layer} onToggle={toggle} />;
  const listHeader = (
    <>
      <View onLayout={({ nativeEvent }) => setBarOffset(nativeEvent.layout.height || barOffset)}>
        {header}
      </View>
      {sortBar}
    </>
  );
  const layers = (
    <>
      <BackToTop scroll={scroll} />
      {layer === 'sort' && <DnaSortList onChange={reload} onClose={() => setLayer(undefined)} />}
      {layer === 'style' && <StyleColorFilterModal onClose={closeFilter} />}
      <ConfirmDemandDialog
        kind="wholeHouse"
        visible={isConfirming}
        onClose={() => setIsConfirming(false)}
        onConfirm={submit}
      />
      {children}
    </>
  );

  return (
    <DemandStepPage
      navigation={navigation}
      bar={{ stepIndex: 2, disabled: !hasChoice, onPress: complete }}
      layers={layers}
    >
      {/* After a failed first page the loading view stays, and a tap on it loads again. */}
      <PageContainer indicator={status} onIndicatorPress={loadData} pressWhileLoading>
        <CaseList scroll={scroll} header={listHeader} showsPackages={isTaocan} loadData={loadData} />
        <Pinned scroll={scroll} from={barOffset}>
          {sortBar}
        </Pinned>
      </PageContainer>
      <ChosenCaseBar navigation={navigation} />
    </DemandStepPage>
  );
}

const styles = StyleSheet.create({ pinned: { position: 'absolute', top: 0, width: '100%' } });
