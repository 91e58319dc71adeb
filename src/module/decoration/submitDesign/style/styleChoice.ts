import type { DnaStyle, Label } from '../api/Demand';
import { trackDemand } from '../demandTracking';
import type { StyleChoice } from '../models/secondStepModel';

export function pressStyle(choice: StyleChoice, { dnaStyleId, dnaStyleName }: DnaStyle): StyleChoice {
  trackDemand.styleColor({ sel_value: dnaStyleName ?? '' });
  return { dnaStyleId, selectColorList: dnaStyleId === choice.dnaStyleId ? choice.selectColorList : [] };
}

export function pressColor(
  { selectColorList }: StyleChoice,
  style: DnaStyle,
  { labelId, labelName }: Label,
): StyleChoice {
  trackDemand.styleColor({ sel_value: [style.dnaStyleName, labelName].join('') });
  const others = selectColorList.filter((id) => id !== labelId);
  return {
    dnaStyleId: style.dnaStyleId,
    selectColorList: others.length < selectColorList.length ? others : [...others, labelId],
  };
}
