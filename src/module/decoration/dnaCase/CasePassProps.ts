import type { CaseEntry } from './types';

/** The case that the overview shows as the selected one. */
export const CasePassProps: { selectCaseModel: CaseEntry } = { selectCaseModel: {} };
