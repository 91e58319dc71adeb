/*
 * Lists the scheme's rooms so that their designs can be exchanged, with the current price beneath.
 * The list comes from the run when it holds one, else from a query made on mount. Tapping a room
 * opens SpaceReplacePage, and its callback gives the changed room to takeRoom, which updates the
 * page state and the run, so list and price follow. Going on hands the rooms shown to
 * ActionDNACaseRouter.
 */
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { deepCopy } from '@/component/common/utils/deepCopy';
import { withKeys } from '@/component/list/withKeys';
import { useMount } from '@/component/useMount';
import { Page } from '@/services/tracking';
import { queryOptionalSpaceList } from '../actions/offers';
import { CaseWizardState, useWizardRun } from '../CaseWizardState';
import { ActionDNACaseRouter, move } from '../steps/ActionDNACaseRouter';
import { PriceBarComponent } from '../steps/PriceBarComponent';
import { StepPage } from '../steps/StepPage';
import { useWizardPage } from '../steps/WizardPage';
import type { ReplaceRoom } from '../types';
import { ItemSpaceCollocationComponent } from './ItemSpaceCollocationComponent';
import { getReplaceRoomDesc, takeRoom } from './roomChoices';

function SpaceCollocationPage(props: ScreenProps<object>) {
  const run = useWizardRun();
  // Rooms already swapped in this run win over the originals, so a page mounted again keeps them.
  // The originals are copied so that this page works on its own list.
  const [replaceRoomList] = useState(
    () => run.state.optionalReplaceRoomList ?? deepCopy(run.state.originReplaceRoomList),
  );
  const page = useWizardPage(props, { replaceRoomList });
  // Only a null or undefined list starts the query; an empty array is truthy and counts as loaded.
  useMount(
    () =>
      replaceRoomList || move(page, () => queryOptionalSpaceList(page, run.state.caseDetailModel?.programId)),
  );

  const rooms = page.state.replaceRoomList ?? [];
  // The text is empty when no room has more than one design, and the header is then left out.
  const names = getReplaceRoomDesc(rooms);
  const step = CaseWizardState.page_space_collocation;
  const replace = (item: ReplaceRoom) =>
    props.navigation.navigate('SpaceReplacePage', { item, selectCallBack: (room) => takeRoom(page, room) });

  return (
    <StepPage page={page} step={step} title="换换空间">
      <ScrollView contentContainerStyle={styles.list}>
        {names ? (
          <Text style={styles.header}>
            <Text style={styles.names}>{names}</Text>为您提供了多种风格或用途，您可在此选择符合您需求的设计。
          </Text>
        ) : null}
        {withKeys(rooms).map(({ item, key }) => (
          <ItemSpaceCollocationComponent key={key} room={item} onPress={() => replace(item)} />
        ))}
      </ScrollView>
      <PriceBarComponent
        page={page}
        fromName="SpaceCollocationPage"
        totalPrice={run.state.price_discount_case}
        onNextToStepPress={() => ActionDNACaseRouter.stepToNext(page, step, { replaceRoomList: rooms })}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: PreDimens.p16 },
  header: { ...PreStyles.tvSmallNormalGray, marginHorizontal: PreDimens.p30, marginVertical: PreDimens.p14 },
  names: { fontWeight: 'bold', color: PreColors.tvBlack },
});

export default Page({ name: '确认空间搭配' })(SpaceCollocationPage);
