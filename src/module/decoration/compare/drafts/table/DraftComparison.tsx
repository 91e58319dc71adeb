/*
 * Joins the header row, the table and the screening panel into the comparison view. The table
 * reports the section it is in, which the fixed bar shows; in return, a choice in the panel moves
 * the table through its ref.
 */
import { Press } from 'dovra-design/core';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { compareStyles } from '../../compareStyles';
import type { DraftCompareInfo, PopUp } from '../types';
import { ContrastSectionHeader, type Section } from './ContrastSectionHeader';
import { DraftContrastTable, type TableHandle } from './DraftContrastTable';
import { DraftHeaderRow } from './DraftHeaderRow';
import { ScreeningPanel } from './ScreeningPanel';
import { sizes, tableWidth } from './sizes';

/** Header row and table scroll sideways together; the section bar and its panel stay in place over them. */
export function DraftComparison({ data, open }: { data: DraftCompareInfo; open(popUp: PopUp): void }) {
  // Jumping is a one-off command, so it goes through a handle and not through a prop.
  const table = useRef<TableHandle>(null);
  const [section, setSection] = useState<Section>('base');
  const [isScreening, setIsScreening] = useState(false);
  const drafts = data.draftSimpleInfoList ?? [];

  // Closes the panel even if the table is not mounted, in which case the jump is skipped.
  function jump(position?: number) {
    table.current?.jumpTo(position);
    setIsScreening(false);
  }

  return (
    <View style={compareStyles.fill}>
      <ScrollView horizontal bounces={false} showsHorizontalScrollIndicator={false}>
        <View style={{ width: tableWidth(drafts.length) }}>
          <DraftHeaderRow drafts={drafts} />
          <DraftContrastTable ref={table} data={data} open={open} onSection={setSection} />
        </View>
      </ScrollView>
      <View style={styles.fixed}>
        <Press aria-expanded={isScreening} onPress={() => setIsScreening(!isScreening)}>
          <ContrastSectionHeader section={section} isFixed />
        </Press>
        {isScreening && (
          <ScreeningPanel
            spaces={data.spaceInfoList ?? []}
            onJump={jump}
            onClose={() => setIsScreening(false)}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Begins below the header row and spans the rest of the table, so `box-none` is needed for touches
 * outside the bar and panel to reach the cells.
 */
const styles = StyleSheet.create({
  fixed: { position: 'absolute', top: sizes.header, right: 0, bottom: 0, left: 0, pointerEvents: 'box-none' },
});
