import type { StyleProp, ViewStyle } from 'react-native';

export interface TitleModel {
  title?: string;
  style?: StyleProp<ViewStyle>;
  onLeftClick?: () => void;
  isRightShow?: boolean;
  onRightClick?: () => void;
}

export const DefaultTitleModel: { model: TitleModel } = {
  model: { title: '标题', isRightShow: false, onLeftClick() {}, onRightClick() {} },
};
