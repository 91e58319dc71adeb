import { BackPress } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Image, StyleSheet } from 'react-native';
import { InviteImages } from '../InviteImages';

export const InviteBackButton = ({ backPressed }: { backPressed: () => void }) => (
  <BackPress onPress={backPressed} style={styles.area}>
    <Image source={InviteImages.back} style={styles.arrow} />
  </BackPress>
);

const styles = StyleSheet.create({
  area: { position: 'absolute', top: PreDimens.p76, left: PreDimens.p28, zIndex: 10 },
  arrow: { width: 40, height: 40 },
});
