import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { looks } from '../components/looks';
import { ScreenImages } from '../ScreenImages';

const MOST = 100_000;

export const BrowseCount = ({ count, isGrey }: { count?: number; isGrey?: boolean }) =>
  count ? (
    <View style={looks.inline}>
      <Image source={isGrey ? ScreenImages.greyIsRead : ScreenImages.isRead} style={styles.icon} />
      <Text style={isGrey ? looks.note : looks.white}>{count > MOST ? `${MOST}+` : count}</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({ icon: { width: PreDimens.p28, height: PreDimens.p28 } });
