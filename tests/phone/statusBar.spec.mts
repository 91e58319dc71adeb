import { expect, test } from './phone.mts';

const pages = [
  ['decoration/RightsPublicityPage?orderId=10013633', '权益说明', 'light-content'],
  ['user/KelIntegralPage', '积分明细', 'dark-content'],
] as const;

for (const [page, text, style] of pages) {
  test(`${page} shows its clock in its own colour again after another bundle has closed`, async ({
    openPhone,
    os,
  }) => {
    test.skip(os !== 'ios', 'Each page of the host has a clock of its own there.');
    const phone = await openPhone(`rn://${page}`);
    await phone.see(text);
    const shown: string[] = [];
    phone.phone.context.nativeModuleProxy.StatusBarManager.setStyle = (style: string) => shown.push(style);
    await phone.openLink('rn://life/LifeArticleCommentPage?articleId=5001');
    await phone.leavePage();
    await expect.poll(() => shown.at(-1)).toBe(style);
  });
}
