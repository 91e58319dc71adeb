import { MathUtils } from '@/component/common/money/MathUtils';
import { sum } from '@/component/common/money/sum';
import { type Id, payloadOf, sameId } from '@/services';
import type { HardStandardState } from '../actions/schemeDetails';
import { queryHardStandardDetail } from '../actions/schemeLoads';
import { ProductProgramService } from '../api/ProductProgramService';
import { CaseWizardState } from '../CaseWizardState';
import { ActionDNACaseRouter, move } from '../steps/ActionDNACaseRouter';
import { startRoad } from '../steps/chosenCase';
import { mayChoose } from '../steps/mayChoose';
import type { WizardPage } from '../steps/WizardPage';
import type { DesignSeries, OfferedSpace, SpaceDesign } from '../types';

export interface SpaceChoice extends OfferedSpace {
  spaceProgram?: SpaceDesign;
}

/** A space's design of one scheme in one series. */
export const findDesign = (
  series: DesignSeries[] | undefined,
  seriesId?: Id,
  programId?: Id,
): SpaceDesign | undefined =>
  series
    ?.filter((entry) => sameId(entry.seriesId, seriesId))
    .flatMap(({ spaceProgramList }) => spaceProgramList ?? [])
    .find((design) => sameId(design.programId, programId));

/** Gives a space its design, and the spaces bound to it theirs of the same scheme. */
export function chooseDesign(
  choices: SpaceChoice[],
  spaceId: Id | undefined,
  design: SpaceDesign,
): SpaceChoice[] {
  const boundIds = choices
    .filter((choice) => sameId(choice.spaceId, spaceId))
    .flatMap(({ bindGroup }) => bindGroup ?? [])
    .map((entry) => (typeof entry === 'object' ? entry?.spaceId : entry));
  return choices.map((choice) => {
    if (sameId(choice.spaceId, spaceId)) return { ...choice, spaceProgram: design };
    const isBound = boundIds.some((id) => sameId(id, choice.spaceId));
    const match = isBound && findDesign(choice.spaceProgramList, design.spaceSeriesId, design.programId);
    return match ? { ...choice, spaceProgram: match } : choice;
  });
}

const distinct = (ids: (Id | undefined)[]) => [...new Set(ids.flatMap((id) => id ?? []))];

export function getSpaceListCase(choices: SpaceChoice[]) {
  const designs = choices.flatMap(({ spaceProgram }) => spaceProgram ?? []);
  const programIdList = distinct(designs.map(({ programId }) => programId));
  const isComplete = designs.length > 0 && designs.length === choices.length;
  const isMixed = programIdList.length > 1;
  const rate = isComplete && !isMixed ? (designs[0].programDiscount ?? 0) : 0;
  const whole = designs.reduce((total, { spacePrice }) => total + (MathUtils.parseInt(spacePrice) || 0), 0);
  return {
    designs,
    isComplete,
    isMixed,
    programIdList,
    roomIdList: distinct(designs.map(({ roomId }) => roomId)),
    price: sum(designs.map(({ spacePrice }) => spacePrice)),
    /** The bar's estimate, in whole hundreds. */
    shownTotal: 100 * Math.floor((whole - whole * (rate / 100)) / 100),
  };
}

/** Hands a complete combination to the wizard. */
export function finishCombination(
  page: WizardPage<HardStandardState>,
  choices: SpaceChoice[],
): Promise<void> {
  const { designs, isMixed, price, roomIdList, programIdList } = getSpaceListCase(choices);
  const { programId, name, style, category, spaceSeriesId, spaceSeriesName } = designs[0];
  const scheme = isMixed
    ? undefined
    : page.run.state.mDnaListModel.findLast((entry) => sameId(entry.programListModel?.programId, programId))
        ?.programListModel;
  return move(page, async () => {
    if (!(await mayChoose(page))) return;
    startRoad(page.run, CaseWizardState.ORDER_SPACE, Number(scheme?.price ?? price), {
      roomIdList,
      programIdList,
    });
    // The hard list of whatever scheme was looked at last must not show for this one.
    page.run.update({ caseDetailModel: null, hardStandardList: null });
    if (!isMixed) {
      const orderType = CaseWizardState.ORDER_SPACE;
      const [response] = await Promise.all([
        ProductProgramService.getProgramDetailById.send({ orderType, programId }),
        queryHardStandardDetail(page, programId),
      ]);
      page.run.update({ caseDetailModel: payloadOf(response) ?? null });
    }
    const caseDetailModel = {
      seriesId: spaceSeriesId,
      seriesName: spaceSeriesName,
      programId,
      name,
      styleName: style,
      price,
      category,
      spaceList: choices,
    };
    await ActionDNACaseRouter.chargeSpaceCollocation(page, { caseDetailModel });
  });
}
