import { Press } from 'dovra-design/core';
import type { ImageSourcePropType } from 'react-native';
import { Image, StyleSheet, Text } from 'react-native';
import { ResImages } from '@/component/res';
import { lifeStyles } from '@/shared/life/lifeStyles';

export const IconButton = ({
  label,
  icon,
  count,
  onPress,
}: {
  label: string;
  icon: ImageSourcePropType;
  count?: number | null;
  onPress(): void;
}) => (
  <Press aria-label={label} onPress={onPress} style={styles.button}>
    <Image source={icon} style={lifeStyles.icon} />
    <Text style={lifeStyles.note}>{count}</Text>
  </Press>
);

export const LikeButton = ({ isLiked, ...button }: { isLiked: boolean; count: number; onPress(): void }) => (
  <IconButton
    {...button}
    label={isLiked ? '已点赞' : '点赞'}
    icon={isLiked ? ResImages.icon_like_selected : ResImages.icon_like_default}
  />
);

const styles = StyleSheet.create({ button: { ...lifeStyles.row, gap: 3, padding: 6 } });
