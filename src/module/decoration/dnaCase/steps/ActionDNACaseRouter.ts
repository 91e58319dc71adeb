/*
 * Decides what happens when the user goes on from a wizard step. stepToNext picks a handler by
 * step id and runs it through move; the handler writes the choices to the run, has the total
 * priced where needed, and then opens the next step. That order matters because the price request
 * reads the run. The run is the memory shared by all steps, and StepData only carries what the
 * leaving page has at hand.
 */
import { type CachedChoices, chosenAddBags, readChoices, wrapReqAddBagList } from '../actions/cachedChoices';
import { CaseWizardState, type WizardRun } from '../CaseWizardState';
import { ActionServiceProgramOrder } from '../commit/ActionServiceProgramOrder';
import { showOrder } from '../commit/submitOrder';
import { roomReplacements } from '../furniture/softGroups';
import type { ReplaceRoom, SchemeDetail } from '../types';
import { ActionLogic } from './ActionLogic';
import { CaseStepAction } from './CaseStepAction';
import { chooseCase, startRoad, toChosenCase } from './chosenCase';
import { asksOnBack, nextStep } from './stepMachine';
import type { WizardPage } from './WizardPage';

/**
 * The space or detail step passes caseDetailModel and the room step passes replaceRoomList; the
 * later handlers read the run or the cached choices instead.
 */
interface StepData {
  caseDetailModel?: SchemeDetail;
  replaceRoomList?: ReplaceRoom[] | null;
}

/**
 * Call it after the choices are written, as the request is built from the run. If it fails, the
 * error ends the handler before it moves on, and the old total stays.
 */
async function storeTotal(run: WizardRun): Promise<void> {
  run.update({ contractAmount_step4: await ActionServiceProgramOrder.queryOrderTotalPrice(run) });
}

/** Runs one move at a time, behind the page's loading overlay. */
export const move = (page: WizardPage, task: () => Promise<void>): Promise<void> =>
  page.scope.run(task, { onBusy: (showPreLoading) => page.setState({ showPreLoading }) });

export class ActionDNACaseRouter {
  static stepToNext(page: WizardPage, currentStepId: number, data: StepData = {}): Promise<void> {
    return move(page, async () => {
      // Step ids are compared as numbers, so their order counts. Once an order exists, going on
      // from a step after the detail page shows that order and skips the handlers; the earlier
      // steps still run theirs.
      const isLaterStep = currentStepId > CaseWizardState.page_case_detail;
      if (page.run.state.createdOrder && isLaterStep) return showOrder(page);
      switch (currentStepId) {
        case CaseWizardState.page_case_space:
        case CaseWizardState.page_case_detail:
          return ActionDNACaseRouter.chargeSpaceCollocation(page, data);
        case CaseWizardState.page_space_collocation:
          return ActionDNACaseRouter.chargeSelectFuni(page, data);
        case CaseWizardState.page_select_furni:
          return ActionDNACaseRouter.chargeSelectHard(page);
        case CaseWizardState.page_select_hard:
          return ActionDNACaseRouter.chargeDnaCommit(page);
      }
    });
  }

  static async chargeSpaceCollocation(
    page: WizardPage,
    { caseDetailModel: detail }: StepData,
  ): Promise<void> {
    const { run } = page;
    const isWhole = run.state.orderType === CaseWizardState.ORDER_CASE;
    if (detail)
      chooseCase(
        run,
        toChosenCase(detail, (room) => (isWhole ? room.spaceImgList?.[0] : room.spaceProgram?.headImgUrl)),
      );
    // Read after chooseCase, so that it picks up a selection made there. Without a detail it takes
    // the selection already in the run.
    run.update({ caseRowData: run.state.selectCase });
    // Only a whole scheme starts a road here, with its own programId and no rooms yet;
    // chargeSelectFuni fills roomIdList later. A missing price counts as 0.
    if (isWhole && detail?.programId !== undefined) {
      startRoad(run, CaseWizardState.ORDER_CASE, Number(detail.price ?? 0), {
        roomIdList: [],
        programIdList: [detail.programId],
      });
      run.update({ suitId: detail.programId });
    }
    // The room step is skipped only when replaceRoomCount is exactly 0 or the order isn't for a
    // whole scheme. An undefined count still leads to it, and that page can then load its own
    // list.
    const step = nextStep(CaseWizardState.page_case_detail, {
      [CaseWizardState.page_space_collocation]: isWhole && detail?.replaceRoomCount !== 0,
    });
    if (step === CaseWizardState.page_space_collocation) CaseStepAction.onTouchItem(page, { id: step });
    else await CaseStepAction.preStepToSecond(page, run.state.selectCase);
  }

  static async chargeSelectFuni(page: WizardPage, { replaceRoomList }: StepData): Promise<void> {
    // Flattens all rooms into their designs and keeps the ids of the selected ones: selected
    // designs 11 and 25 in two rooms give [11, 25]. A design without a spaceId adds nothing.
    const designs = (replaceRoomList ?? []).flatMap(({ optionalSpaceList }) => optionalSpaceList ?? []);
    page.run.update({
      roomIdList: designs.filter(({ isSelect }) => isSelect).flatMap(({ spaceId }) => spaceId ?? []),
    });
    await storeTotal(page.run);
    await CaseStepAction.preStepToSecond(page, page.run.state.caseRowData);
  }

  static async chargeSelectHard(page: WizardPage): Promise<void> {
    // The replacements must be in the run before storeTotal, or the total would be priced without
    // them.
    page.run.update({ replaceProductDtos: roomReplacements(page.run.state.optionalSoftSpaceList) });
    await storeTotal(page.run);
    await CaseStepAction.stepToUpgrade(page);
  }

  static async chargeDnaCommit(page: WizardPage<CachedChoices>): Promise<void> {
    const { addBagDataSource, upgradesList } = readChoices(page);
    if (addBagDataSource) page.run.update({ addBagList: wrapReqAddBagList(chosenAddBags(addBagDataSource)) });
    // With neither add-on bags nor upgrades at hand, the step stays where it is, and no price is
    // requested. Upgrades alone are enough to go on, and addBagList is then left as it was.
    if (!addBagDataSource && !upgradesList) return;
    await storeTotal(page.run);
    // The page may have closed while the price was being fetched; the total is stored all the
    // same, but the commit step is not opened.
    if (page.scope.isOpen) CaseStepAction.onTouchItem(page, { id: CaseWizardState.page_commit_case });
  }

  /**
   * asksOnBack decides from the current step and the run's state whether a popup comes first;
   * otherwise the step goes back at once.
   */
  static backPressed(page: WizardPage): void {
    if (asksOnBack(page.run.state.pageStep, page.run.state)) page.setState({ showPopUpWindow: true });
    else ActionLogic.pageStep(page);
  }
}
