/*
 * Picks a tuple of values one level at a time. `useLevels` supplies the current step, the picks
 * and the item being loaded; this component draws them as tabs and a list and hands presses back
 * through `open` and `choose`. A complete choice goes to `finish`, or with `plan` first to a
 * FloorPlan whose confirm button calls `finish`. The only state kept here is whether that plan is
 * open.
 */
import { List, Press } from 'dovra-design/core';
import { DURATION, PreColors, PreDimens, PreStyles } from 'pre_box';
import { type ReactNode, useRef, useState } from 'react';
import { ActivityIndicator, type FlatList, StyleSheet, Text, View } from 'react-native';
import type { ToastView } from '@/component/toast/ToastView';
import { FloorPlan, type FloorPlanProps } from './FloorPlan';
import { PickerSheet, type PickerSheetProps } from './PickerSheet';
import { type AnyLevel, type Level, useLevels } from './useLevels';
import { useOpening } from './useOpening';

type ShowToast = (text: string) => void;

/**
 * `Picks` is a tuple with one type per level. The mapped types hold `levels` and `picked` to its
 * length and order.
 */
export interface LevelSheetProps<Picks extends unknown[]>
  extends Pick<PickerSheetProps, 'visible' | 'isShowTip'> {
  /**
   * The callbacks are typed with the full `Picks`, but while a level is shown only the picks
   * before it can be relied on.
   */
  levels: { [Step in keyof Picks]: Level<Picks[Step], Picks> };
  /** The parent's choice. */
  picked: { [Step in keyof Picks]: Picks[Step] | undefined };
  /** Asks for a confirmation of the complete choice, on this floor plan. */
  plan?: (picks: Picks) => Omit<FloorPlanProps, 'onBack' | 'onConfirm'>;
  /** The floor plan that was open when the sheet closed shows again with it. */
  keepsPlan?: boolean;
  /** After the last row. */
  renderListEnd?: (place: { step: number; picks: Partial<Picks>; showToast: ShowToast }) => ReactNode;
  /** Under the list. */
  renderFooter?: (step: number) => ReactNode;
  /**
   * Called once the choice is complete and, with `plan`, confirmed.
   */
  onDone: (picks: Picks) => void;
  /** The text of a failed `load`; empty when it has none. */
  onFail?: (text: string) => void;
  /**
   * Also follows `onDone`, so it does not mean that the owner cancelled.
   */
  onClose: () => void;
}

/** Picks one thing level by level, such as building, unit and room. */
export function LevelSheet<Picks extends unknown[]>(props: LevelSheetProps<Picks>) {
  const { visible = false, plan, onDone, onFail, onClose } = props;
  // The levels have different item types, which a loop cannot express, so they are treated as
  // levels of unknown items from here on. The props have checked them at the call.
  const levels = props.levels as unknown as AnyLevel[];
  const list = useRef<FlatList>(null);
  const toast = useRef<ToastView>(null);
  // Not enough by itself to show the plan: `isComplete` must hold too, so an incomplete choice
  // never reaches `plan`.
  const [isPlanOpen, setIsPlanOpen] = useState(false);
  // `finish` leaves the flag set, so without `keepsPlan` it has to be cleared here, or the old
  // plan would cover the list at the next opening.
  useOpening(visible, () => {
    if (!props.keepsPlan) setIsPlanOpen(false);
  });

  const showToast: ShowToast = (text) => toast.current?.show(text, DURATION.LENGTH_SHORT);
  const finish = (picks: unknown[]) => {
    onDone(picks as Picks);
    onClose();
  };
  const { step, picks, loading, isComplete, open, choose } = useLevels({
    isOpen: visible,
    levels,
    picked: props.picked,
    // Each level uses the same list, which would otherwise start at the scroll position of the
    // level before. The jump is not animated because the rows change as well.
    onMove: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
    // A level named `楼栋` gives `请先选择楼栋`.
    onMissing: (name) => showToast(`请先选择${name}`),
    onDone: plan ? () => setIsPlanOpen(true) : finish,
    onFail,
  });

  const level = levels[step];
  // Rows are compared by label and not by object, so a pick from the parent marks its row even
  // when the list holds another object for it. Labels within a level must therefore differ, or
  // several rows would be marked. Undefined matches no row.
  const [pickedLabel, loadingLabel] = [picks[step], loading].map((item) =>
    item === undefined ? undefined : level.label(item),
  );
  const renderRow = (item: unknown) => {
    // An empty label makes a blank row of the usual height without a press handler.
    const label = level.label(item);
    if (!label) return <View style={styles.row} />;
    return (
      <Press onPress={() => choose(item)} pressedStyle={styles.pressed} style={styles.row}>
        <Text numberOfLines={1} style={[styles.label, label === pickedLabel && styles.picked]}>
          {label}
        </Text>
        {label === loadingLabel ? <ActivityIndicator color={PreColors.Orange.orange_4} /> : null}
      </Press>
    );
  };

  const renderTab = ({ name, label }: AnyLevel, index: number) => {
    // A picked level shows its pick in place of its name: `楼栋` becomes `3栋`.
    const pick = picks[index];
    const isCurrent = index === step;
    // Only for a tab without a pick. A picked one keeps the picked colour even when current, and
    // the underline tells it apart.
    const unpicked = isCurrent ? styles.current : styles.waiting;
    return (
      <Press
        key={name}
        role="tab"
        aria-selected={isCurrent}
        onPress={() => open(index)}
        style={[styles.tab, isCurrent && styles.underlined]}
      >
        <Text numberOfLines={1} style={[styles.label, pick === undefined ? unpicked : styles.picked]}>
          {pick === undefined ? name : label(pick)}
        </Text>
      </Press>
    );
  };

  return (
    <PickerSheet visible={visible} isShowTip={props.isShowTip} toastRef={toast} onClose={onClose}>
      <View role="tablist" style={styles.tabs}>
        {levels.map(renderTab)}
      </View>
      <View style={PreStyles.line} />
      <View style={styles.list}>
        <List
          ref={list}
          data={level.items(picks)}
          extraData={loading}
          renderRow={renderRow}
          keyboardShouldPersistTaps="handled"
          ListFooterComponent={() =>
            props.renderListEnd?.({ step, picks: picks as Partial<Picks>, showToast })
          }
        />
      </View>
      {props.renderFooter ? (
        <>
          <View style={PreStyles.line} />
          {props.renderFooter(step)}
        </>
      ) : null}
      {plan && isPlanOpen && isComplete ? (
        <FloorPlan
          {...plan(picks as Picks)}
          onBack={() => setIsPlanOpen(false)}
          onConfirm={() => finish(picks)}
        />
      ) : null}
    </PickerSheet>
  );
}

/**
 * Each tab has a bottom border, transparent unless it is current, so moving the underline changes
 * a colour and not the layout.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: PreDimens.p48, paddingHorizontal: PreDimens.p30 },
  tab: {
    flexShrink: 1,
    height: PreDimens.p100,
    justifyContent: 'center',
    borderBottomWidth: PreDimens.p4,
    borderBottomColor: 'transparent',
  },
  underlined: { borderBottomColor: PreColors.Orange.orange_4 },
  label: { flexShrink: 1, fontSize: PreDimens.p30, color: PreColors.tvBlack4 },
  picked: { color: PreColors.Orange.orange_4 },
  current: { color: PreColors.warmGrey },
  waiting: { color: PreColors.Grey.grey_15 },
  list: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: PreDimens.p96,
    paddingHorizontal: PreDimens.p30,
  },
  pressed: { backgroundColor: PreColors.Grey.grey_16 },
});
