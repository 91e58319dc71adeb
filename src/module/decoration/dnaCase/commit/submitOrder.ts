import { type CachedChoices, chosenAddBags, readChoices, wrapReqAddBagList } from '../actions/cachedChoices';
import { CaseWizardState, updateWizard } from '../CaseWizardState';
import type { WizardPage } from '../steps/WizardPage';
import { ActionServiceProgramOrder } from './ActionServiceProgramOrder';

export interface CommitState extends CachedChoices {
  sPosting?: boolean;
  sSubmitCase: string;
}

export function showOrder(page: WizardPage): void {
  const { navigation } = page.props;
  const { createdOrder, stepTrack, onRefresh } = CaseWizardState;
  const orderId = createdOrder?.orderId;
  if (!orderId) {
    navigation.navigate('OrderList');
    return;
  }
  navigation.navigate('ChooseSuccess', {
    orderId,
    ...(stepTrack > 0 && { stepTrack: stepTrack + 1 }),
    ...(onRefresh && { onRefresh }),
  });
}

export async function submitOrder(page: WizardPage<CommitState>): Promise<void> {
  // Going back from the order's page lands on this button.
  if (CaseWizardState.createdOrder) return showOrder(page);
  await page.scope.write(
    async (step) => {
      // A quick press may come before the page has read what was chosen.
      const { selectedCaseDataSource, addBagDataSource, upgradesList } = await step(readChoices(page));
      updateWizard({
        suitId: selectedCaseDataSource?.programListModel?.programId ?? CaseWizardState.suitId,
        addBagList: wrapReqAddBagList(chosenAddBags(addBagDataSource)),
        standardDtos: upgradesList ? CaseWizardState.standardDtos : [],
      });
      return ActionServiceProgramOrder.createOrder();
    },
    {
      onBusy: (sPosting) => page.setState({ sPosting, sSubmitCase: '提交方案' }),
      onSuccess(order) {
        if (order?.orderId) showOrder(page);
      },
    },
  );
}
