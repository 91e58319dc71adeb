/*
 * Runs one test in a zone ahead of UTC, in UTC and in one behind it. In each it pages back through
 * a chat by time, reads the ages of a comment and its reply, and compares a countdown with the
 * deadline that the service sent.
 */
import { parseTime, serviceTimeText } from '../../src/component/time/parseTime';
import { expect, test } from './journey';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

for (const timezoneId of ['Asia/Shanghai', 'UTC', 'America/New_York']) {
  test.describe(timezoneId, () => {
    test.use({ timezoneId });

    test('a phone there reads and writes the times of the service right', async ({ phone, page }) => {
      await phone.start({ open: 'rn://im/chat' });
      const chat = phone.bundle('im');
      const pageBack = async () => {
        // A click that isn't possible within a second is dropped, so the count is still returned
        // and the poll decides.
        await chat
          .getByText('查看更早的消息')
          .click({ timeout: 1000 })
          .catch(() => {});
        return page.evaluate(() => window.host.chat.query(Date.now(), 100).length);
      };
      // Each older page is asked for by the time of the oldest message.
      await expect.poll(pageBack).toBe(45);

      // The comment is 5.5 hours old and the reply 3.5, shown as 5 and 3. The half hour keeps a
      // slow run from tipping either into the next number.
      const written = Date.now() - 5.5 * HOUR;
      const reply = { userName: '编辑', content: '谢谢', time: written + 2 * HOUR };
      const comment = { commentId: 1, content: '好看', time: serviceTimeText(written), replyList: [reply] };
      await phone.force({
        path: '/lifeComment/getLifeCommentList',
        answer: { code: 1, obj: { totalCount: 1, list: [comment] } },
      });
      await phone.start({ open: 'rn://life/LifeArticleCommentPage?articleId=5001' });
      await phone.bundle('life').see('5小时前');
      await phone.bundle('life').see('3小时前');

      const details = page.waitForResponse(/queryFamilyOrderDetail/);
      await phone.start({ user: 'landlord', open: 'rn://decoration/WholeProjectOrderPage?orderId=10015024' });
      const { payPastDueTime } = (await (await details).json()).obj.orderGroupBookingInfo;
      const timer = phone.bundle('decoration').getByRole('timer');
      // The hours are optional: '2天 30: 12' gives 2 days, no hours and 30 minutes. Without a match
      // the sum is NaN, which fails the comparison below.
      const [, days, hours, minutes] = /(\d+)天 (?:(\d+): )?(\d+): \d+/.exec(await timer.innerText()) ?? [];
      const left = Number(days) * 24 * HOUR + Number(hours ?? 0) * HOUR + Number(minutes) * MINUTE;
      expect(Math.abs(parseTime(payPastDueTime) - Date.now() - left)).toBeLessThan(10 * MINUTE);
    });
  });
}
