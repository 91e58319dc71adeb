import { type CachedChoices, chosenAddBags, readChoices, wrapReqAddBagList } from '../actions/cachedChoices';
import type { WizardPage } from '../steps/WizardPage';
import { ActionServiceProgramOrder } from './ActionServiceProgramOrder';

export interface CommitState extends CachedChoices {
  sPosting?: boolean;
  sSubmitCase: string;
}

export function showOrder(page: WizardPage): void {
  const { navigation } = page.props;
  const { createdOrder, stepTrack, onRefresh } = page.run.state;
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
  const { run } = page;
  // Going back from the order's page lands on this button.
  if (run.state.createdOrder) return showOrder(page);
  const { selectedCaseDataSource, addBagDataSource, upgradesList } = readChoices(page);
  run.update({
    suitId: selectedCaseDataSource?.programListModel?.programId ?? run.state.suitId,
    addBagList: wrapReqAddBagList(chosenAddBags(addBagDataSource)),
    standardDtos: upgradesList ? run.state.standardDtos : [],
  });
  const find = () => ActionServiceProgramOrder.findOrder(run);
  await page.scope.write(
    async (step) =>
      (run.state.hasSentOrder && (await step(find()))) || ActionServiceProgramOrder.createOrder(run),
    {
      onBusy: (sPosting) => page.setState({ sPosting, sSubmitCase: '提交方案' }),
      async find() {
        const result = await find();
        return result && { result };
      },
      onSuccess({ orderId }) {
        if (orderId) showOrder(page);
      },
    },
  );
}
