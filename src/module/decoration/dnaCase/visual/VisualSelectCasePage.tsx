import { PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { leavePage } from '@/component/leavePage';
import { useMount } from '@/component/useMount';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { IconButton, LandscapeScreen, useOverlay } from '../components/LandscapeScreen';
import * as DnaModuleImages from '../DnaModuleImages';
import { useWizardPage } from '../steps/WizardPage';
import type { SoftSpaceList } from '../types';
import { PieceRow } from './PieceRow';
import { RoomMenu } from './RoomMenu';
import { SelectedFurniListComponent } from './SelectedFurniListComponent';
import { chosenAlternatives, VisualSelectCaseAction, type VisualState } from './VisualSelectCaseAction';

export interface VisualSelectCaseParams {
  orderId?: Id;
  onItemSelect?(list: SoftSpaceList | null): void;
}

function VisualSelectCasePage(props: ScreenProps<VisualSelectCaseParams>) {
  const { navigation } = props;
  const page = useWizardPage<VisualState>(props, { visualSoftData: [] });
  const overlay = useOverlay();
  useMount(() => VisualSelectCaseAction.load(page));
  const { visualSoftData, space, category, nowPageSelected, showSelectedList, showPopUpWindow } = page.state;

  const leave = (before?: () => void) =>
    page.scope.leave(() => {
      before?.();
      leavePage(navigation, { to: 'pop' });
    });
  const back = () => (nowPageSelected ? page.setState({ showPopUpWindow: true }) : leave());
  const touchSelectVisualOver = () =>
    leave(() => callParam(navigation.state.params?.onItemSelect, page.run.state.optionalSoftSpaceList));
  const discard = () =>
    leave(() => page.run.update({ optionalSoftSpaceList: page.state.copyOptionalSoftSpaceList }));

  return (
    <LandscapeScreen
      picture={space?.visualImg ?? ''}
      overlay={overlay}
      panel={
        showSelectedList && (
          <SelectedFurniListComponent
            visualSoftData={visualSoftData}
            onConfirm={touchSelectVisualOver}
            onClose={() => page.setState({ showSelectedList: false })}
          />
        )
      }
      isAsking={showPopUpWindow}
      onStay={() => page.setState({ showPopUpWindow: false })}
      onDiscard={discard}
    >
      <View style={PreStyles.rowCenter}>
        <IconButton label="返回" icon={DnaModuleImages.back} onPress={back} />
        <RoomMenu
          {...page.state}
          onSpace={(room) => overlay.act(() => VisualSelectCaseAction.touchSpace(page, room))}
          onCategory={(group, room) =>
            overlay.act(() => VisualSelectCaseAction.touchSpaceFurniCategory(page, group, room))
          }
        />
        <IconButton label="确定" icon={DnaModuleImages.menu_ok} onPress={touchSelectVisualOver} />
      </View>
      {category ? (
        <PieceRow
          key={`${category.roomId}-${category.defaultSkuId}`}
          category={category}
          onPiece={(index) => overlay.act(() => VisualSelectCaseAction.touchSpaceFurniture(page, index))}
        />
      ) : null}
      {chosenAlternatives(visualSoftData).length > 0 ? (
        <IconButton
          label="已选配清单"
          icon={DnaModuleImages.menu_selected}
          size={PreDimens.p80}
          onPress={() => page.setState({ showSelectedList: true })}
          style={styles.list}
        />
      ) : null}
    </LandscapeScreen>
  );
}

const styles = StyleSheet.create({
  list: { position: 'absolute', left: PreDimens.p20, bottom: PreDimens.p20 },
});

export default Page<ScreenProps<VisualSelectCaseParams>>({
  name: '可视化选配',
  value: ({ navigation, screenProps }) => ({
    orderId: String(screenProps?.orderId ?? navigation.state.params?.orderId ?? ''),
  }),
})(VisualSelectCasePage);
