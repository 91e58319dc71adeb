import { expect, test } from './journey';

test('an owner gets a quote, saves and commits the questionnaire, and votes', async ({ phone }) => {
  await phone.start({ open: 'rn://decoration/DecorationQuotePage' });
  const app = phone.bundle('decoration');
  await app.see('1286+');
  await app.type('输入房屋面积', '100');
  await app.tap('选择户型');
  await app.tap('完成');
  await app.tap('立即获取报价');
  await app.see('为你预估了6套报价方案');
  await phone.back();
  await app.see('1287+');

  const open = 'rn://decoration/QuestionSurveyPage?orderId=10012987';
  await phone.start({ open });
  await app.tap('开始答题');
  await app.tap('朋友推荐', 'radio');
  await phone.back();
  await app.tap('保存答题');
  await phone.start({ open });
  await app.see('你之前已经回答了 1 题');
  await app.tap('继续答题');
  await app.type(/^请输入$/, '收纳再多一点');
  await app.tap('提交问题');
  await app.see('你已经回答了 2 题');
  await app.tap('直接提交');
  await app.tap('查看答题');
  await expect(app.getByRole('radio', { name: '朋友推荐' })).toBeChecked();
  await app.seeNo('提交问题');
  expect(await phone.asked('/investigate/commitInvestigate')).toHaveLength(1);

  await phone.start({ open: 'rn://user/PelmoDnaVotePage' });
  const user = phone.bundle('user');
  const card = user.button('江心云岸 · 意式轻奢');
  await expect(card).toContainText('0票');
  await card.click();
  await expect(user.button('投票')).toHaveCount(1);
  await user.tap('投票');
  await user.see('已投票');
  await user.tap('返回');
  await expect(card).toContainText('1票');
});

test('a friend takes the quiz in WeChat and commits the questionnaire by SMS', async ({ phone, page }) => {
  await phone.start();
  await phone.panel.tap('WebColorAnalysisPage in WeChat');
  await phone.webPageRests();
  const web = page.frameLocator('iframe.web').last();
  const tap = (name: string) => web.getByRole('button', { name, exact: true }).click();
  await web.getByText('允许').click();
  await tap('开始测试');
  for (const forward of ['下一题', '下一题', '下一题', '提交']) {
    await web.getByRole('radio').first().click();
    await tap(forward);
  }
  await expect
    .poll(() => phone.asked('/characterColor/addQuestionnaire'))
    .toMatchObject([{ sourceType: 3, orderNum: null, openid: expect.any(String) }]);

  await phone.start();
  await phone.panel.tap('WebQuestionSurveyPage');
  await phone.webPageRests();
  await tap('开始答题');
  await web.getByRole('radio', { name: '准时交付' }).click();
  await tap('提交问题');
  await tap('直接提交');
  await web.getByPlaceholder('请输入手机号').fill('13900001234');
  await tap('获取验证码');
  await web.getByPlaceholder('请输入验证码').fill(await phone.smsCode());
  const busy = { code: 0, ext: { msg: '系统繁忙' } };
  await phone.force({ path: '/investigate/commitInvestigate', answer: busy });
  await tap('提交');
  await expect(web.getByText(busy.ext.msg)).toBeVisible();
  await tap('提交');
  await expect(web.getByText('谢谢你的参与！')).toBeVisible();
});

test('in a plain browser the questionnaire leads back to the page before it', async ({ page }, {
  testId,
}) => {
  await page.goto(`/worlds/${testId}/links`);
  await page.goto(`/worlds/${testId}/activity/#/WebQuestionSurveyPage`);
  await page.getByRole('button', { name: '返回' }).click();
  await expect(page).toHaveURL(/links$/);
});
