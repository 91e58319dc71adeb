import { PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

interface TimelineRowProps {
  /** A column left of the marker. */
  lead?: ReactNode;
  icon: ImageSourcePropType;
  iconSize: number;
  /** Fills the height under the marker. */
  line?: ReactNode;
  children: ReactNode;
}

export const TimelineRow = ({ lead, icon, iconSize, line, children }: TimelineRowProps) => (
  <View style={styles.row}>
    {lead}
    <View style={styles.rail}>
      <View style={styles.marker}>
        <Image source={icon} resizeMode="contain" style={{ width: iconSize, height: iconSize }} />
      </View>
      {line}
    </View>
    <View style={styles.body}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: PreDimens.p16 },
  rail: { width: PreDimens.p44, alignItems: 'center' },
  marker: { height: PreDimens.p40, justifyContent: 'center' },
  body: { flex: 1, gap: PreDimens.p6, paddingBottom: PreDimens.p40 },
});
