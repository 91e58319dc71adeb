import { bottomInset, Gradient } from '@kelvra/platform';
import { PreColors } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ClearSides } from '@/component/page/ClearSides';
import { BackArrow, tabTop } from '../stage/BackArrow';

interface PackageScreenProps {
  title: string;
  onBack(): void;
  buttons?: ReactNode;
  children: ReactNode;
}

/** The black page on which packages are shown: its title, and its buttons in a band at the bottom. */
export const PackageScreen = ({ title, onBack, buttons, children }: PackageScreenProps) => (
  <View style={styles.page}>
    {children}
    <ClearSides>
      <BackArrow onPress={onBack} />
      {/* A larger one would reach into the picture of the steps. */}
      <Text maxFontSizeMultiplier={1} style={styles.title}>
        {title}
      </Text>
    </ClearSides>
    {buttons && (
      <Gradient colors={['transparent', 'black']} style={[styles.band, { height: bottomInset() ? 98 : 78 }]}>
        {buttons}
      </Gradient>
    )}
  </View>
);

export const bandButton = { width: 164 };

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'black' },
  title: {
    position: 'absolute',
    top: tabTop,
    left: 52,
    fontSize: 17,
    lineHeight: 42,
    fontWeight: 'bold',
    color: PreColors.white,
  },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
  },
});
