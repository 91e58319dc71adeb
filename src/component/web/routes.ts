export const routes = {
  WebViewPage: { name: 'web', screen: () => import('./WebViewPage') },
};
