/*
 * Changes products in the rooms of a design and checks what is saved and which version can still
 * be changed. `furnish` enters a room, lets `choose` take a product and saves, while `savesOf`
 * reads the saves back from the service's log. Opening a link puts a page above the present one,
 * so the lower page can fall behind what was saved above it or elsewhere.
 */
import { expect, type Phone, test } from './phone.mts';

/**
 * Only what `choose` reads of a node. Either prop may carry the role.
 */
interface RadioNode {
  props: { accessibilityRole?: string; role?: string; accessibilityState?: { checked?: boolean } };
}

/** Takes a product that the room doesn't have yet. */
async function choose(phone: Phone, item: string) {
  await phone.press(item);
  // `role` goes before the older prop. Only an explicit false counts, so a radio that doesn't tell
  // its state is passed over.
  const isOther = ({ props }: RadioNode) =>
    (props.role ?? props.accessibilityRole) === 'radio' && props.accessibilityState?.checked === false;
  const { x, y } = await phone.until(
    () => [...phone.engine.reachable(isOther)][0],
    'There is no other product',
  );
  // The product is found by its state and not by a name, so it is touched by its place.
  await phone.touch(x, y);
}

interface Save {
  path: string;
  body: { roomList: { solutionVersionRecordList: object[] }[] };
}

async function savesOf({ service }: Phone) {
  const log: Save[] = await (await fetch(`${service}/log`)).json();
  // Takes the saves of the whole test so far, including those that the test posts itself.
  return log.filter(({ path }) => path === '/solutionVersion/addSolutionVersion');
}

/** Saves the home with another product. */
async function furnish(phone: Phone, entry: string, item: string) {
  // Counted beforehand, so that the wait below is for one save more, whatever came earlier.
  const { length } = await savesOf(phone);
  await phone.press(entry);
  await choose(phone, item);
  await phone.press('保存全屋');
  // Its toast may be gone before the page rests.
  await expect.poll(async () => (await savesOf(phone)).length).toBe(length + 1);
}

const design = 'rn://decoration/SolutionDetailPage?programId=3042&orderId=10013633';

test('a room that is entered from its picture twice keeps what was saved in between', async ({
  openPhone,
}) => {
  const phone = await openPhone(design, { user: 'owner' });
  await phone.press('知道了');
  await phone.press('图片');
  await phone.press('方案图片');
  await furnish(phone, '去选配', '沙发');
  await furnish(phone, '去选配', '落地灯');
  // Each record becomes one string, so two are equal only if all their fields are. The second save
  // has to contain every record of the first, or entering the room again has lost the sofa.
  const [first, second] = (await savesOf(phone)).map(({ body }) =>
    body.roomList.flatMap((room) => room.solutionVersionRecordList.map((record) => JSON.stringify(record))),
  );
  expect(second).toEqual(expect.arrayContaining(first));
});

test('a design that was changed above its page can only be changed in its newest version', async ({
  openPhone,
}) => {
  const phone = await openPhone(design, { user: 'owner' });
  await phone.press('知道了');
  await phone.see('自助搭配');
  // The same design now lies above itself, and the lower page still has the version from before
  // the save.
  await phone.openLink(design);
  await furnish(phone, '自助搭配', '沙发');
  await phone.see('提交签约');
  await phone.leavePage();
  await phone.see('提交签约');
  // Back on the lower page, signing is offered but changing isn't, as its version is no longer the
  // newest.
  await phone.seeNo('自助搭配');
});

test('a room below another one of the same design does not save over it', async ({ openPhone }) => {
  const phone = await openPhone(design, { user: 'owner' });
  await phone.press('知道了');
  await phone.press('自助搭配');
  await phone.see('保存全屋');
  await phone.openLink(design);
  await furnish(phone, '自助搭配', '沙发');
  await phone.see('提交签约');
  await phone.leavePage();
  // The lower room can still be played with. Only its save is turned down.
  await choose(phone, '落地灯');
  await phone.press('保存全屋');
  await phone.see('该方案已保存过新的版本，请到“我的方案”中打开后重新选配');
  // The one save is that of the upper room, so the refused one never reached the service.
  expect(await savesOf(phone)).toHaveLength(1);
  await phone.openLink('rn://decoration/MyPlanRecordPage?orderId=10013633');
  await phone.press('我知道了');
  await phone.press(/森林晨光 V1\.3/);
  await phone.see('自助搭配');
});

test('a room saves though the same design of another house was saved above it', async ({ openPhone }) => {
  // Both addresses have the design 3041 and differ only in the order, which stands for the house.
  const designOf = (orderId: number) =>
    `rn://decoration/SolutionDetailPage?programId=3041&orderId=${orderId}`;
  const phone = await openPhone(designOf(10015004), { user: 'landlord' });
  await phone.press('知道了');
  await phone.press('自助搭配');
  await choose(phone, '沙发');
  await phone.openLink(designOf(10015014));
  await furnish(phone, '自助搭配', '落地灯');
  await phone.leavePage();
  await phone.press('保存全屋');
  // One save from each house. A check by the design alone would have stopped the second.
  await expect.poll(async () => (await savesOf(phone)).length).toBe(2);
});

test('a room saves nothing over what the partner has saved on another phone, and leads to it', async ({
  openPhone,
}) => {
  const phone = await openPhone('rn://decoration/SolutionDetailPage?programId=3031&orderId=10013902', {
    user: 'partner',
  });
  await phone.press('知道了');
  await furnish(phone, '自助搭配', '沙发');
  await phone.press('自助搭配');
  await choose(phone, '落地灯');
  // The phone's own first save is posted again from outside. To the service that is a newer
  // version, of which the phone knows nothing.
  const [{ path, body }] = await savesOf(phone);
  await fetch(`${phone.service}/api${path}`, { method: 'POST', body: JSON.stringify(body) });
  await phone.press('保存全屋');
  await phone.see('该方案已保存过新的版本，请到“我的方案”中打开后重新选配');
  await phone.press('返回');
  await phone.press('不保存');
  // The way to the newest version: leave without saving, then follow the hint on the page below.
  await phone.press('点击查看 >');
  await furnish(phone, '自助搭配', '落地灯');
  await phone.see('提交签约');
  // The first save, the one posted from outside and the last one make three. The refused one in
  // between isn't among them.
  expect(await savesOf(phone)).toHaveLength(3);
});
