import type { RouteTable } from '@/shell';

export const routes = {
  ChatRoom: { name: '客服聊天', screen: () => import('./ChatRoom') },
  VideoPlay: { name: '视频播放', screen: () => import('./file/VideoPlay') },
  FileBrowse: { name: '文件浏览', screen: () => import('./file/FileBrowse') },
} satisfies RouteTable<'im'>;
