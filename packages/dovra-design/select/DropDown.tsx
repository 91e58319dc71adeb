/*
 * Lays out a row of equally wide cells and, for the open one, a region below with a shade and the
 * entry's own panel. A single index holds the whole state, so opening one cell closes another. The
 * cells, the shade, the back key and the panel itself all change it through `open`.
 */
import { type ReactNode, useState } from 'react';
import { LayoutAnimation, Pressable, StyleSheet, Text, View } from 'react-native';
import { Press } from '../core/Press';
import { useBackKey } from '../core/useBackKey';
import { Colors } from '../resources/Colors';
import { Dimens } from '../resources/Dimens';
import { Icon } from '../resources/Icon';

export interface DropDownEntry {
  title?: string;
  /** A filter of this entry is in force. */
  isSelect?: boolean;
  /** Renders the entry's panel. */
  itemView?: (closeMenu: () => void) => ReactNode;
}

export interface DropDownProps {
  config?: readonly DropDownEntry[] | null;
}

/** A filter bar; each cell opens its panel under the bar, over the dimmed page. */
export function DropDown({ config }: DropDownProps) {
  const entries = config ?? [];
  // -1 means closed. An index beyond a shortened `config` finds no entry either, so no panel
  // shows.
  const [openIndex, setOpenIndex] = useState(-1);
  const open = (index: number) => {
    // Animates the next layout change only, so it has to come before the state update.
    LayoutAnimation.easeInEaseOut();
    setOpenIndex(index);
  };
  // Also handed to `itemView`, so that a panel can close itself after a choice.
  const closeMenu = () => open(-1);
  const openEntry = entries[openIndex];
  useBackKey(openEntry !== undefined, closeMenu);

  return (
    <View style={[styles.box, openEntry && styles.open]}>
      <View style={styles.header}>
        {entries.map(({ title, isSelect }, index) => {
          const isOpen = index === openIndex;
          // The colour of a closed cell; while its panel is open, orange replaces it, selected or
          // not.
          const color = isSelect ? Colors.Gold : Colors.Dark;
          return (
            <Press
              key={index}
              aria-expanded={isOpen}
              onPress={() => open(isOpen ? -1 : index)}
              style={[styles.cell, { width: Dimens.fill_width / entries.length }]}
            >
              <Text numberOfLines={1} style={[styles.title, { color: isOpen ? Colors.Orange : color }]}>
                {title}
              </Text>
              <Icon name={isOpen ? 'close' : 'open'} size={Dimens.p20} color="#979797" style={styles.mark} />
            </Press>
          );
        })}
      </View>
      {openEntry ? (
        <View style={styles.region}>
          <Pressable
            role="button"
            aria-label="收起"
            onPress={closeMenu}
            style={[StyleSheet.absoluteFill, styles.shade]}
          />
          {openEntry.itemView?.(closeMenu)}
        </View>
      ) : null}
    </View>
  );
}

/**
 * The open box grows by the window's height and takes the same amount back as a negative margin,
 * so the page below doesn't move: in a window of 375 by 667 points the bar is 56 high, and 56 +
 * 667 - 667 leaves 56.
 */
const styles = StyleSheet.create({
  // Above its later siblings, which the open panel covers.
  box: { height: Dimens.p112, zIndex: 500 },
  // Android lets a list scroll only within the bounds of every view around it.
  open: { height: Dimens.p112 + Dimens.fill_height, marginBottom: -Dimens.fill_height },
  header: {
    flexDirection: 'row',
    width: Dimens.fill_width,
    height: Dimens.p112,
    backgroundColor: Colors.White,
    zIndex: 500,
  },
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Dimens.p16,
  },
  title: { flexShrink: 1, fontSize: Dimens.p28 },
  mark: { marginLeft: Dimens.p10 },
  region: {
    position: 'absolute',
    top: Dimens.p112,
    width: Dimens.fill_width,
    height: Dimens.fill_height,
  },
  shade: { backgroundColor: 'rgba(0,0,0,0.8)' },
});
