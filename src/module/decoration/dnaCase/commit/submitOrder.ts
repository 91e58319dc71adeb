import { type CachedChoices, chosenAddBags, readChoices, wrapReqAddBagList } from '../actions/cachedChoices';
import type { FurnitureChoice } from '../furniture/softGroups';
import type { WizardPage } from '../steps/WizardPage';
import { ActionServiceProgramOrder } from './ActionServiceProgramOrder';

export interface CommitState extends CachedChoices {
  /** Ordering clears the wizard's choices, but the page goes on showing what was ordered. */
  furniture: FurnitureChoice[];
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
  navigation.push('ChooseSuccess', {
    orderId,
    ...(stepTrack > 0 && { stepTrack: stepTrack + 1 }),
    ...(onRefresh && { onRefresh }),
  });
}

export async function submitOrder(page: WizardPage<CommitState>): Promise<void> {
  const { run } = page;
  // Going back from the order's page lands on this button.
  if (run.state.createdOrder) return showOrder(page);
  const choices = { ...readChoices(page), furniture: page.state.furniture };
  const { selectedCaseDataSource, addBagDataSource, upgradesList } = choices;
  run.update({
    suitId: selectedCaseDataSource?.programListModel?.programId ?? run.state.suitId,
    addBagList: wrapReqAddBagList(chosenAddBags(addBagDataSource)),
    standardDtos: upgradesList ? run.state.standardDtos : [],
  });
  async function find() {
    const order = await ActionServiceProgramOrder.findOrder(run);
    const { sentOrder } = run.state;
    if (order && sentOrder) page.setState(sentOrder.choices);
    return order;
  }
  await page.scope.write(
    async (step) => (await step(find())) ?? ActionServiceProgramOrder.createOrder(run, choices),
    {
      once: `order scheme ${run.state.customerHouseId}`,
      onBusy: (sPosting) => page.setState({ sPosting, sSubmitCase: '提交方案' }),
      async find() {
        const result = await find();
        return result && { result };
      },
      onSuccess({ orderId }) {
        if (orderId) page.scope.leave(() => showOrder(page));
      },
    },
  );
}
