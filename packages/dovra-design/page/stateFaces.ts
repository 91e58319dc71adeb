import type { PageStatus } from './PageIndicatorStatus';
import type { StateFaceProps } from './StateFace';
import { statePictures } from './statePictures';

/** What a page without content shows, by its status. */
export const stateFaces: Partial<Record<PageStatus, StateFaceProps>> = {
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
