import { MathUtils } from '@/component/common/money/MathUtils';
import { deepCopy } from '@/component/common/utils/deepCopy';
import { CaseWizardState, type WizardChoices, type WizardValues } from '../CaseWizardState';
import { furnitureAmount, pricedChoices } from '../furniture/softGroups';

const {
  page_dna_case_list: LIST,
  page_space_collocation: SPACE,
  page_select_furni: FURNITURE,
  page_select_hard: HARD,
  page_commit_case: COMMIT,
} = CaseWizardState;

/** By step, whether the scheme has anything to choose there. A step that is missing has yet to be checked. */
export type Offered = Partial<Record<number, boolean>>;

export const stepRoutes = {
  [SPACE]: 'SpaceCollocationPage',
  [FURNITURE]: 'SelectFurniPage',
  [HARD]: 'SelectHardPage',
  [COMMIT]: 'DNACommitPage',
} as const;

export type PageStep = keyof typeof stepRoutes;

/** The first later step that is not known to be empty. */
export const nextStep = (from: number, offered: Offered): PageStep =>
  ([SPACE, FURNITURE, HARD] as const).find((step) => step > from && offered[step] !== false) ?? COMMIT;

/** The nearest earlier step that was visited; none when going back leaves the wizard. */
export function previousStep(from: number, marks: WizardValues['pageStepManagerArr']): number | undefined {
  if (from <= LIST) return undefined;
  return Math.max(LIST, ...marks.filter(({ id, visible }) => visible && id < from).map(({ id }) => id));
}

const chargeSpaceChanged = ({
  originReplaceRoomList: before,
  optionalReplaceRoomList: after,
}: WizardChoices): boolean =>
  Boolean(
    after &&
      before?.some(({ optionalSpaceList }, room) =>
        optionalSpaceList?.some(
          ({ isSelect }, design) => isSelect !== after[room]?.optionalSpaceList?.[design]?.isSelect,
        ),
      ),
  );

const chargeSoftChanged = ({ optionalSoftSpaceList }: WizardChoices): boolean =>
  pricedChoices(optionalSoftSpaceList).length > 0;

const chargeHardChanged = ({ selectAddBag, selectUpgradesList }: WizardChoices): boolean =>
  selectAddBag.some(({ selected }) => selected) ||
  selectUpgradesList.some(({ selectedUpgradeItems }) => selectedUpgradeItems);

/** Whether going back from the step would lose a choice. */
export function asksOnBack(step: number, choices: WizardChoices): boolean {
  if (step === SPACE) return chargeSpaceChanged(choices);
  if (step === FURNITURE) return chargeSoftChanged(choices);
  if (step === HARD) return chargeHardChanged(choices);
  return step === CaseWizardState.page_case_detail;
}

/** What going back from the step resets. */
export function clearedOnBack(step: number, values: WizardValues): Partial<WizardValues> {
  const optionalSoftSpaceList = deepCopy(values.originOptionalSoftSpaceList);
  switch (step) {
    case LIST:
      return { optionalSoftSpaceList, selectAddBag: [], selectUpgradesList: [] };
    case SPACE:
      return { originReplaceRoomList: null, optionalReplaceRoomList: null };
    case FURNITURE:
      return {
        optionalSoftSpaceList,
        replaceProductDtos: [],
        price_discount_case: MathUtils.minus(
          values.price_discount_case,
          furnitureAmount(values.optionalSoftSpaceList),
        ),
      };
    case HARD:
      return { selectAddBag: [], selectUpgradesList: [], standardDtos: [], addBagList: [] };
    default:
      return {};
  }
}
