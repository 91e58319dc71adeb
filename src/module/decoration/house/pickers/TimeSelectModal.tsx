import { LevelSheet } from './LevelSheet';

export interface TimeSelectModalProps {
  showTimeSelectMode: boolean;
  seletedYear?: number;
  /** Counted from 1. */
  seletedMonth?: number;
  seletedDay?: number;
  onSelectedCallBack: (year: number, month: number, day: number, level: 3) => void;
  cancelModal: () => void;
}

const yearsOffered = 6;

const range = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

function listYears(): number[] {
  const thisYear = new Date().getFullYear();
  return range(thisYear, thisYear + yearsOffered - 1).reverse();
}

function listMonths(year: number): number[] {
  const now = new Date();
  return range(year === now.getFullYear() ? now.getMonth() + 1 : 1, 12);
}

function getDayList(year: number, month: number): number[] {
  const now = new Date();
  const isThisMonth = year === now.getFullYear() && month === now.getMonth() + 1;
  return range(isThisMonth ? now.getDate() : 1, new Date(year, month, 0).getDate());
}

/** Picks a date from today on. */
export const TimeSelectModal = (props: TimeSelectModalProps) => (
  <LevelSheet<[year: number, month: number, day: number]>
    visible={props.showTimeSelectMode}
    levels={[
      { name: '年', label: (year) => `${year}年`, items: listYears },
      { name: '月', label: (month) => `${month}月`, items: ([year]) => listMonths(year) },
      { name: '日', label: (day) => `${day}日`, items: ([year, month]) => getDayList(year, month) },
    ]}
    picked={[props.seletedYear, props.seletedMonth, props.seletedDay]}
    onDone={(date) => props.onSelectedCallBack(...date, 3)}
    onClose={props.cancelModal}
  />
);
