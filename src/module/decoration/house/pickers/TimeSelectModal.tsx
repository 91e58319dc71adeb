/*
 * Sets up LevelSheet for year, month and day with the lists from `dateLists`. The months depend on
 * the picked year and the days on year and month, because the current year and month leave out
 * what is past.
 */
import { getDayList, getMonthList, getYearList } from './dateLists';
import { LevelSheet } from './LevelSheet';

interface TimeSelectModalProps {
  showTimeSelectMode: boolean;
  seletedYear?: number;
  /** Counted from 1. */
  seletedMonth?: number;
  seletedDay?: number;
  /**
   * The month counts from 1, as in `seletedMonth`; the 3 is the number of levels picked.
   */
  onSelectedCallBack: (year: number, month: number, day: number, level: 3) => void;
  cancelModal: () => void;
}

/** Picks a date from today on. */
export const TimeSelectModal = (props: TimeSelectModalProps) => (
  <LevelSheet<[year: number, month: number, day: number]>
    visible={props.showTimeSelectMode}
    levels={[
      { name: '年', label: (year) => `${year}年`, items: getYearList },
      { name: '月', label: (month) => `${month}月`, items: ([year]) => getMonthList(year) },
      { name: '日', label: (day) => `${day}日`, items: ([year, month]) => getDayList(year, month) },
    ]}
    picked={[props.seletedYear, props.seletedMonth, props.seletedDay]}
    onDone={(date) => props.onSelectedCallBack(...date, 3)}
    onClose={props.cancelModal}
  />
);
