import '../models';
import { type Navigation, useNavigation } from 'pre_box';
import { memo } from 'react';
import { isStaffApp } from '@/services/session/isStaffApp';
import { CaseCard } from '../../designCase/components/CaseCard';
import { openCaseTour } from '../../designCase/components/openCaseTour';
import type { DnaCaseItem } from '../../designCase/DnaCaseItem';
import { useStore, useVisitStore } from '../../store';
import { DESIGN_PROCESS_PAGE, trackDemand } from '../demandTracking';
import type { CaseListName } from '../models/theThirdEasyStepModel';
import { openCaseAtlas } from '../openAtlas';

interface WizardCaseCardProps {
  item: DnaCaseItem;
  index: number;
  list: CaseListName;
  showsPackages?: boolean;
  onPlay?(index: number): void;
}

/** Each card reads its own part of the store, so a choice or a video re-renders two cards and not the list. */
export const WizardCaseCard = memo(function WizardCaseCard({
  item,
  index,
  list,
  showsPackages,
  onPlay,
}: WizardCaseCardProps) {
  const navigation = useNavigation() as Navigation;
  const { dispatch, getState } = useVisitStore();
  const model = dispatch.theThirdEasyStepModel;
  const dnaId = item.productId;
  const isCollection = list === 'collectionList';
  const { isChosen, videoNeedPlay } = useStore(({ theThirdEasyStepModel: state }) => ({
    isChosen: state.dnaId === dnaId,
    videoNeedPlay: state.videoIsPlay && state.videoList === list && state.videoIsPlayIndex === index,
  }));

  const play = () => {
    model.videoDidPlay({ list, index });
    onPlay?.(index);
    trackDemand.video({ [isCollection ? 'ee_title' : 'page_title']: DESIGN_PROCESS_PAGE, dnaId });
  };
  const choose = () => {
    model.chooseCase({ dnaId, dnaName: item.name, imageList: item.headImageList });
    if (!isCollection) trackDemand.selectCase({ dna_type: '整套DNA', list_pos: index });
  };
  const jumpToDNADetail = (defaultIndex: number) =>
    openCaseAtlas(navigation, { dnaId, defaultIndex, dnaIndex: index, isCollection });
  const openTour = () => {
    if (isCollection || !isStaffApp(getState().appModel.appInfo)) return openCaseTour(item);
    navigation.navigate('WebViewPage', { url: item.dnaGlobalViewUrl ?? '', title: '3D漫游页' });
  };

  return (
    <CaseCard
      {...{ item, isChosen, videoNeedPlay, showsPackages }}
      onChoose={choose}
      onPlay={play}
      onVideoFinish={model.videoDidEndPlay}
      onHeadPress={() => jumpToDNADetail(0)}
      onOpenAtlas={jumpToDNADetail}
      onOpenTour={openTour}
    />
  );
});
