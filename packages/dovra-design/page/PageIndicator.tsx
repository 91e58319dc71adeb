import { type ImageSourcePropType, View } from 'react-native';
import { LoadingPicture } from '../picture/LoadingPicture';
import { Dimens } from '../resources/Dimens';
import type { PageState, PageStatus } from './PageIndicatorStatus';
import { StateFace, type StateFaceProps } from './StateFace';
import { statePictures } from './statePictures';

export interface PageIndicatorProps extends PageState {
  /** Takes the place of the picture when there are no data. */
  emptyImage?: ImageSourcePropType;
  onIndicatorPress?: () => void;
}

const faces: Partial<Record<PageStatus, StateFaceProps>> = {
  network_error: {
    picture: statePictures.noNet,
    title: '网络不好，小Kel迷路啦！',
    hint: '请检查您的网络设置后再试一下吧',
  },
  business_error: {
    picture: statePictures.serverError,
    title: '服务器出错，非常抱歉！',
    hint: '点击屏幕重试',
  },
  no_data: { picture: statePictures.noData, title: '暂无数据' },
};

/** The state of a page that has no content to show. A tap lets the page load again. */
export function PageIndicator({ status, message, emptyImage, onIndicatorPress }: PageIndicatorProps) {
  if (status === 'loading') return <StateFace picture={<LoadingPicture size={Dimens.p200} />} />;
  const face = status && faces[status];
  if (!face) return <View style={{ flex: 1 }} />;
  const own = message ? { title: message, hint: undefined } : undefined;
  const picture = status === 'no_data' && emptyImage ? emptyImage : face.picture;
  return <StateFace {...face} {...own} picture={picture} onPress={() => onIndicatorPress?.()} />;
}
