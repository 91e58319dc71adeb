/*
 * Pure rules for the invitation form: how numbers are written and checked, when a row counts as
 * complete, and how tags and members become rows. Loading turns tags and members into rows, each
 * edit passes through editedRow, and invitationButtonStatus judges the whole list. Rows carry
 * numbers with blanks for display, so comparisons strip them first.
 */
import { type FamilyMember, type FamilyTag, FREE_TAG, type InvitationRow } from './FamilyApi';

const LONGEST_NAME = 8;

export const cutName = (name = '') => name.slice(0, LONGEST_NAME);

export const deleteMobileSpace = (text?: string): string => text?.replace(/\s/g, '') ?? '';

/**
 * Gives "138 0013 8002" for 13800138002 and "138 0" for 1380. A full group gets its blank at once,
 * before the next digit.
 */
export const mobileWithSpace = (text?: string): string =>
  deleteMobileSpace(text).replace(/^(.{3})(.{4})?/, (_, head, middle) =>
    middle ? `${head} ${middle} ` : `${head} `,
  );

/**
 * Empty counts as available, so callers that need a number use hasPhone.
 */
export const isPhoneAvailable = (text?: string): boolean =>
  !text || /^1[3-9]\d{9}$/.test(deleteMobileSpace(text));

/** The phone field's text after an edit. A pasted number loses its country code and dashes. */
export function typedMobile(text: string, before = ''): string {
  // The prefix goes only if eleven digits starting with 1 follow, so a half-typed number that
  // begins with 86 is left alone.
  const bare = deleteMobileSpace(text)
    .replaceAll('-', '')
    .replace(/^(\+|00)?86(?=1\d{10}$)/, '');
  // Eleven digits and two blanks make 13 characters; further digits are dropped.
  const spaced = mobileWithSpace(bare).slice(0, 13);
  // A blank that came back at once could never be erased.
  return text.length < before.length ? spaced.trimEnd() : spaced;
}

const hasPhone = ({ mobile }: InvitationRow) => !!mobile && isPhoneAvailable(mobile);

/**
 * A row with a userId is already a member and never an invitee, though it is ticked.
 */
export const inviteesOf = (rows: readonly InvitationRow[]) =>
  rows.filter(({ userId, isSelected }) => !userId && isSelected);

export function invitationButtonStatus(rows: readonly InvitationRow[]): boolean {
  const invitees = inviteesOf(rows);
  return (
    invitees.length > 0 &&
    invitees.every((row) => hasPhone(row) && (row.familyTag !== FREE_TAG || !!row.tagName))
  );
}

/** A complete entry ticks its row, and spoiling it unticks the row. */
export function editedRow(
  row: InvitationRow,
  { mobile, tagName }: Pick<InvitationRow, 'mobile' | 'tagName'>,
): InvitationRow {
  // Only rows with an editable name take the typed one and need it for the tick; others keep the
  // name of their role.
  const isNamed = row.canEditTagName === 1;
  const edited = { ...row, mobile, tagName: isNamed ? tagName : row.tagName };
  return { ...edited, isSelected: hasPhone(edited) && (!isNamed || !!tagName) };
}

export function hasDuplicates(invitees: readonly InvitationRow[], userMobile: string): boolean {
  // A set drops repeats, so a smaller size means a clash. An empty userMobile clashes with no
  // filled-in number.
  const numbers = [userMobile, ...invitees.map(({ mobile }) => deleteMobileSpace(mobile))];
  return new Set(numbers).size < numbers.length;
}

const fixedRow = ({ familyHeadImg, familyId, userId, tagName, mobile }: FamilyMember): InvitationRow => ({
  familyHeadImg,
  familyId,
  userId,
  tagName,
  mobile: mobileWithSpace(mobile),
  isSelected: true,
  canEditTagName: 0,
  defaultShowFlag: 1,
});

const emptyRow = ({
  key,
  value,
  familyHeadImg,
  canEditTagName,
  defaultShowFlag,
}: FamilyTag): InvitationRow => ({
  familyHeadImg,
  tagName: value,
  familyTag: key,
  canEditTagName,
  defaultShowFlag,
});

export function invitationRows(tags: readonly FamilyTag[], members: readonly FamilyMember[]) {
  const holding = (key: number) => members.filter(({ familyTag }) => familyTag === key).map(fixedRow);
  const rows = tags.flatMap((tag) => {
    // Freely named members are held back here and appended at the end, so they are not listed
    // twice.
    const fixed = tag.key === FREE_TAG ? [] : holding(tag.key);
    // Members show even if their tag is hidden by default; an empty row needs a defaultShowFlag of
    // 1.
    return fixed.length || tag.defaultShowFlag !== 1 ? fixed : [emptyRow(tag)];
  });
  return {
    familyTagList: [...rows, ...holding(FREE_TAG)],
    familyAddMemberList: tags.filter(({ defaultShowFlag }) => defaultShowFlag === 0).map(emptyRow),
  };
}
