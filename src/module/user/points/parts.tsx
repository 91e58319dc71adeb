import { Dimens, NavigationBar } from 'dovra-design';
import { Press } from 'dovra-design/core';
import type { Navigation } from 'pre_box';
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { look } from '../look';
import { instructions } from './PointsImages';

interface PointsBarProps {
  navigation: Pick<Navigation, 'navigate'>;
  style?: StyleProp<ViewStyle>;
  onBack(): void;
}

export const PointsBar = ({ navigation, style, onBack }: PointsBarProps) => (
  <NavigationBar
    title="我的Kel积分"
    noLine
    style={style}
    onLeftClick={onBack}
    rightView={
      <Press
        aria-label="使用说明"
        style={styles.help}
        onPress={() => navigation.navigate('KelIntegralInstructionsPage')}
      >
        <Image source={instructions} style={styles.helpIcon} />
      </Press>
    }
  />
);

interface BalanceProps {
  /** None while it is not known. */
  amount?: number;
  button: { label: string; picture: number };
  onPress(): void;
}

export const Balance = ({ amount, button, onPress }: BalanceProps) => (
  <View style={[look.row, styles.balance]}>
    <View style={look.fill}>
      <Text style={look.text}>Kel积分</Text>
      <Text style={[look.title, styles.amount]}>{amount ?? '--'}</Text>
    </View>
    <Press guard={500} aria-label={button.label} onPress={onPress}>
      <Image source={button.picture} style={styles.button} />
    </Press>
  </View>
);

const styles = StyleSheet.create({
  help: { alignSelf: 'flex-end', padding: Dimens.p24 },
  helpIcon: { width: Dimens.p40, height: Dimens.p40 },
  balance: { paddingHorizontal: Dimens.p50, paddingVertical: Dimens.p36 },
  amount: { fontSize: Dimens.p80 },
  button: { width: Dimens.p192, height: Dimens.p68 },
});
