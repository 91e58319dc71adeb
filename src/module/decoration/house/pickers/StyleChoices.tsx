import { Press } from 'dovra-design/core';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type SelectableStyle, StyleTile } from './StyleTile';

interface StyleChoicesProps {
  styleList: readonly SelectableStyle[];
  /** Of one tile. */
  size: number;
  /** Shows whether a style is chosen: by what lies around its tile, or on it. */
  frame?: (isSelect: boolean) => StyleProp<ViewStyle>;
  mark?: (isSelect: boolean) => ReactNode;
  onChange: (styleList: SelectableStyle[]) => void;
}

/** Decoration styles as tiles, of which any number can be chosen. */
export const StyleChoices = ({ styleList, size, frame, mark, onChange }: StyleChoicesProps) =>
  styleList.map((style) => (
    <Press
      key={style.filterId}
      role="checkbox"
      aria-checked={style.isSelect}
      aria-label={style.filterName}
      onPress={() =>
        onChange(styleList.map((old) => (old === style ? { ...old, isSelect: !old.isSelect } : old)))
      }
      style={frame?.(style.isSelect)}
    >
      <StyleTile style={style} size={size} />
      {mark?.(style.isSelect)}
    </Press>
  ));
