/*
 * Frames its children in a white, rounded card with a soft shadow and an optional heading.
 */
import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

/**
 * An empty heading counts as none, so its bottom margin disappears too. The role lets screen
 * readers announce the text as a heading.
 */
export const Card = ({ heading, children }: { heading?: string; children: ReactNode }) => (
  <View style={styles.card}>
    {heading ? (
      <Text role="heading" style={styles.heading}>
        {heading}
      </Text>
    ) : null}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    borderRadius: PreDimens.p28,
    padding: PreDimens.p24,
    backgroundColor: PreColors.white,
    boxShadow: `0 ${PreDimens.p6}px ${PreDimens.p24}px rgba(130,108,73,0.1)`,
  },
  heading: {
    marginBottom: PreDimens.p20,
    fontSize: PreDimens.p32,
    fontWeight: 'bold',
    color: PreColors.Brown.brown_9,
  },
});
