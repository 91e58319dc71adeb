import { CaseWizardState } from './CaseWizardState';
import type { CaseEntry } from './types';

/** @public */
export const CasePassProps = {
  /** The case that the overview in front shows as the selected one. */
  get selectCaseModel(): CaseEntry {
    return CaseWizardState.selectCaseModel;
  },
};
