import type { Id } from '@/services';
import { type CachedChoices, chosenAddBags, readChoices, wrapReqAddBagList } from '../actions/cachedChoices';
import { CaseWizardState, updateWizard } from '../CaseWizardState';
import type { WizardPage } from '../steps/WizardPage';
import { ActionServiceProgramOrder } from './ActionServiceProgramOrder';

export interface CommitState extends CachedChoices {
  sPosting?: boolean;
  sSubmitCase: string;
  /** Set once this page has created its order. */
  created?: { orderId?: Id };
}

function showOrder(page: WizardPage, orderId?: Id): void {
  const { navigation } = page.props;
  if (!orderId) {
    navigation.navigate('OrderList');
    return;
  }
  const { stepTrack, onRefresh } = CaseWizardState;
  navigation.navigate('ChooseSuccess', {
    orderId,
    ...(stepTrack > 0 && { stepTrack: stepTrack + 1 }),
    ...(onRefresh && { onRefresh }),
  });
}

export async function submitOrder(page: WizardPage<CommitState>): Promise<void> {
  // The page stays in the stack after its order, and going back from the order's page lands on its button.
  if (page.state.created) return showOrder(page, page.state.created.orderId);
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
        page.setState({ created: order ?? {} });
        if (order?.orderId) showOrder(page, order.orderId);
      },
    },
  );
}
