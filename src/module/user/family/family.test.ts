/*
 * Checks the pure rules for phone numbers and rows first, then the models and pages against a
 * simulated host. The model tests share one store, so each clears both models before it loads
 * anything; otherwise a family cached by an earlier test would be used again. The invite helper
 * takes the path a user takes: load the rows, type the numbers, send. The last test calls the API
 * directly, so it sees the plain answer codes.
 */
import { asked, host, startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { recoverPages } from '@/component/page';
import { store } from '../store';
import { FamilyApi, type InvitationRow } from './FamilyApi';
import FamilyInvitationListPage from './FamilyInvitationListPage';
import './familyModels';
import {
  invitationButtonStatus,
  invitationRows,
  isPhoneAvailable,
  mobileWithSpace,
  typedMobile,
} from './invitationRules';
import WhyInvitationFamilyPage from './WhyInvitationFamilyPage';

// Each row is the text after an edit, the text before it and the text the field must then show.
// Typing a third digit adds a blank, while deleting that blank must not bring it back.
test.for([
  ['138', '13', '138 '],
  ['138', '138 ', '138'],
  ['138 0013', '138 0013 ', '138 0013'],
  ['138 0013 8', '138 0013 ', '138 0013 8'],
  ['+86 138-0013-8002', '', '138 0013 8002'],
  ['138 0013 80021', '138 0013 8002', '138 0013 8002'],
])('the phone field holds "%s" after "%s" as "%s"', ([text, before, shown]) => {
  expect(typedMobile(text, before)).toBe(shown);
  // Formatting a number that is already formatted must change nothing, since stored rows and typed
  // text both pass through it.
  expect(mobileWithSpace(mobileWithSpace(shown))).toBe(mobileWithSpace(shown));
});

// A lone blank is not empty, so it is checked as a number and fails. The last two fail for a
// second digit of 2 and for having ten digits.
test('only an empty text or a mobile number is available', () => {
  expect(['', ' ', '138 0013 8002', '12800138002', '1380013800'].map(isPhoneAvailable)).toEqual([
    true,
    false,
    true,
    false,
    false,
  ]);
});

const mobile = '139 0013 9001';
// In order: a row that belongs to a user is no invitee; an unticked row is ignored even if its
// number is bad; one ticked row without a number blocks all; a freely named row needs a name.
test.for<[InvitationRow[], boolean]>([
  [[{ userId: 1, isSelected: true, mobile }], false],
  [[{ isSelected: true, mobile }, { mobile: '1' }], true],
  [[{ isSelected: true, mobile }, { isSelected: true }], false],
  [[{ isSelected: true, mobile, familyTag: 11 }], false],
])('%j can be invited: %s', ([rows, isPossible]) => {
  expect(invitationButtonStatus(rows)).toBe(isPossible);
});

// Tag 1 is held, so its member replaces the empty row; tag 3 is not, so its role stays. The member
// with tag 0 matches no tag and is left out.
test('members take the place of their relation, and freely named ones come last', () => {
  const tags = [11, 1, 3].map((key) => ({ key, value: `role${key}`, defaultShowFlag: key === 11 ? 0 : 1 }));
  const members = [11, 0, 1].map((familyTag) => ({ familyTag, userId: 1, tagName: `member${familyTag}` }));
  const { familyTagList, familyAddMemberList } = invitationRows(tags, members);
  expect([familyTagList, familyAddMemberList].map((rows) => rows.map(({ tagName }) => tagName))).toEqual([
    ['member1', 'role3', 'member11'],
    ['role11'],
  ]);
});

const model = store.dispatch.familyInvitationModel;
const invitation = () => store.getState().familyInvitationModel;

/**
 * Loads the rows, then types the numbers into the first rows in order; a complete entry ticks its
 * row. The wait for userMobile matters, because queryFamilyTagList does not await it and the
 * duplicate check in addMember needs it.
 */
async function invite(...numbers: string[]) {
  await startHost({ bundle: 'user', user: 'resident' });
  store.dispatch.familyListModel.clearModel();
  model.clearModel();
  await model.queryFamilyTagList();
  await eventually(() => expect(invitation().userMobile).not.toBe(''));
  for (const [index, number] of numbers.entries()) model.modifyMemberInfo({ index, mobile: number });
  return model.addMember();
}

// The first number clashes with the user's own, the second pair with each other once the blanks
// are gone.
test.for([[['138 0013 8005']], [['139 0013 9001', '13900139001']]])('%j is not sent', async ([numbers]) => {
  expect(await invite(...numbers)).toBeUndefined();
  expect(await asked('/crm/family/addMember')).toEqual([]);
});

// With everybody refused the dialog opens and nothing is returned. With one of two accepted, both
// results come back, refused one included.
test('a member of another family is refused, alone or among others', async () => {
  expect(await invite('138 0013 8004')).toBeUndefined();
  expect(invitation()).toMatchObject({ failureVisible: true, failureMembers: '13800138004' });
  model.modifyMemberInfo({ index: 1, mobile });
  expect((await model.addMember())?.map(({ joinResult }) => joinResult)).toEqual([false, true]);
});

// The index is read before the role is added, as the new row lands at the old length. The model
// keeps all ten characters until addMember cuts them to eight.
test('a name that is still being typed is cut as well', async () => {
  await invite();
  const role = invitation().familyAddMemberList.find(({ canEditTagName }) => canEditTagName);
  const index = invitation().familyTagList.length;
  model.addOtherMember(role!);
  model.modifyMemberInfo({ index, tagName: '住在隔壁的王小明叔叔', mobile });
  expect((await model.addMember())?.map(({ tagName }) => tagName)).toEqual(['住在隔壁的王小明']);
});

// An answer without a family counts as an empty one, so the rows still appear. As familyId is
// unset, addMember asks for the family again before it sends.
test('somebody is invited though there is no family yet', async () => {
  await startHost({ bundle: 'user', user: 'resident' });
  await host.answers({ path: '/crm/family/queryDetail', answer: { code: 1 } });
  store.dispatch.familyListModel.clearModel();
  model.clearModel();
  await model.queryFamilyTagList();
  model.modifyMemberInfo({ index: 0, mobile });
  expect((await model.addMember())?.map(({ joinResult }) => joinResult)).toEqual([true]);
});

// Unlike an answer without a family, a failed request rejects before any rows are built. Otherwise
// existing members would show up as empty fields.
test('no field asks for a member of a family that could not be loaded', async () => {
  await startHost({ bundle: 'user' });
  store.dispatch.familyListModel.clearModel();
  await host.answers({ path: '/crm/family/queryDetail', status: 500 });
  await openScreen(FamilyInvitationListPage, { store });
  await shows('网络不好');
  expect(page.getByRole('textbox').elements()).toEqual([]);
  recoverPages();
  await eventually(() => expect(invitation().familyTagList.some(({ userId }) => userId)).toBe(true));
});

test('a family can be started though its introduction has no pictures', async () => {
  await startHost({ bundle: 'user', user: 'new' });
  await host.answers({ path: '/crm/family/queryIntroduce', answer: { code: 1 } });
  const routes = await openScreen(WhyInvitationFamilyPage, { others: ['FamilyInvitationListPage'], store });
  await page.getByRole('button', { name: '邀请家人' }).click();
  await eventually(() => expect(routes()).toMatchObject([{ routeName: 'FamilyInvitationListPage' }]));
});

test.for(['resident', 'family'])("%s can't manage the owner's family", async (user) => {
  await startHost({ bundle: 'user', user });
  const responses = await Promise.all([
    FamilyApi.removeMember({ familyId: 501, userIdList: [1004] }),
    FamilyApi.addMember({ familyId: 501, familyMemberList: [{ familyTag: 3, mobile: '13900139001' }] }),
  ]);
  expect(responses.map(({ code }) => code)).toEqual([0, 0]);
});
