import type { StyleProp, ViewStyle } from 'react-native';

/** How a page wants the title bar that its base draws. */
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
