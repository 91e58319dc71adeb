import { expect, type Phone, test } from './phone.mts';

interface RadioNode {
  props: { accessibilityRole?: string; role?: string; accessibilityState?: { checked?: boolean } };
}

/** Takes a product that the room doesn't have yet, and saves the home. */
async function furnish(phone: Phone, item: string) {
  await phone.press('去选配');
  await phone.press(item);
  const isOther = ({ props }: RadioNode) =>
    (props.role ?? props.accessibilityRole) === 'radio' && props.accessibilityState?.checked === false;
  const { x, y } = await phone.until(
    () => [...phone.phone.reachable(isOther)][0],
    'There is no other product',
  );
  await phone.touch(x, y);
  await phone.press('保存全屋');
  await phone.see('保存成功');
}

test('a room that is entered from its picture twice keeps what was saved in between', async ({
  openPhone,
}) => {
  const phone = await openPhone('rn://decoration/SolutionDetailPage?programId=3042&orderId=10013633', {
    user: 'owner',
  });
  await phone.press('知道了');
  await phone.press('图片');
  await phone.press('方案图片');
  await furnish(phone, '沙发');
  await furnish(phone, '落地灯');
  const log: { path: string; body: { roomList: { solutionVersionRecordList: object[] }[] } }[] = await (
    await fetch(`${phone.service}/log`)
  ).json();
  const saves = log.filter(({ path }) => path === '/solutionVersion/addSolutionVersion');
  const [first, second] = saves.map(({ body }) =>
    body.roomList.flatMap((room) => room.solutionVersionRecordList.map((record) => JSON.stringify(record))),
  );
  expect(second).toEqual(expect.arrayContaining(first));
});
