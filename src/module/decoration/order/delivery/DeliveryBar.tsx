/*
 * Draws a navigation bar whose left button pops the page and whose picture at the right opens a
 * chat; the caller picks only the title.
 */
import { NavigationBar, type NavigationBarProps } from 'dovra-design';
import { PreDimens } from 'pre_box';
import { StyleSheet } from 'react-native';
import type { LeavingNavigation } from '@/component/leavePage';
import { leavePage } from '@/component/leavePage';
import { ChatEntry } from '@/services/chat';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';

type DeliveryBarProps = Pick<NavigationBarProps, 'title' | 'titleView'> & {
  navigation: LeavingNavigation;
};

/**
 * The title props are spread first, so the fixed props after them win. The type lets through just
 * title and titleView, which keeps callers from changing the buttons.
 */
export const DeliveryBar = ({ navigation, ...title }: DeliveryBarProps) => (
  <NavigationBar
    {...title}
    onLeftClick={() => leavePage(navigation, { to: 'pop' })}
    isRightShow
    rightShowType="image"
    rightImage={DecorationHomeImages.costumer_service}
    rightImageStyle={styles.service}
    onRightClick={() => ChatEntry.push('软装进度')}
  />
);

const styles = StyleSheet.create({
  service: { width: PreDimens.p44, height: PreDimens.p44, marginRight: PreDimens.p20 },
});
