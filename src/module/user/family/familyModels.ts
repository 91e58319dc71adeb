/*
 * Holds the state of the user's family and of the invitation being filled in, in two models that
 * register themselves when this module is imported. The invitation model builds its rows from the
 * family model's list, loading that first if it is empty, and sends with its familyId. Changes to
 * rows go through reducers that also work out whether inviting is possible. Leaving and inviting
 * each have a find effect that reloads the family to learn what happened when no response came.
 * Success in either case is announced by message to other pages.
 */
import { Message, Toast } from 'dovra-design';
import { warn } from 'pre_box';
import type { Step } from '@/component/page/outcomeOf';
import { ask, type Id, listOf, orNone, phoneNumberOf, sameId, UserSession } from '@/services';
import { createModel } from '@/shell';
import { addModel, type Dispatch, type RootState } from '../store';
import {
  FamilyApi,
  type FamilyIntroduction,
  type FamilyMember,
  type InvitationResult,
  type InvitationRow,
} from './FamilyApi';
import {
  cutName,
  deleteMobileSpace,
  editedRow,
  hasDuplicates,
  invitationButtonStatus,
  invitationRows,
  inviteesOf,
} from './invitationRules';

/**
 * An answer without a family becomes an empty object, so familyId is then undefined. A failed
 * request still rejects.
 */
const loadFamily = () => orNone(ask(FamilyApi.queryDetail, null), {});

/** Who may see which houses has changed, so the home and the mine page load again. */
function announceChange(): void {
  Message.sendMessage('refreshHomeRn');
  Message.sendMessage('action_user_login');
}

interface FamilyListState {
  /** The owner first. */
  familyList: FamilyMember[];
  /** The signed-in user owns the family. */
  isOneSelf: boolean;
  /**
   * Undefined before the family is loaded and when there is none.
   */
  familyId?: Id;
  isEdit: boolean;
  /**
   * The very objects of familyList, not copies, since toggling compares by identity.
   */
  selectedMembers: FamilyMember[];
  introduceInfo: FamilyIntroduction;
}

const noFamily: FamilyListState = {
  familyList: [],
  isOneSelf: false,
  isEdit: false,
  selectedMembers: [],
  introduceInfo: {},
};

/** Its effects reject with a `ServiceError`; the calling page tells the user. */
export const familyListModel = createModel({
  state: noFamily,
  reducers: {
    setState: (state, patch: Partial<FamilyListState>) => ({ ...state, ...patch }),
    // Entering and leaving edit mode both drop the selection.
    setIsEdit: (state, isEdit: boolean) => ({ ...state, isEdit, selectedMembers: [] }),
    // Flips one member and keeps the rest, in the order of familyList. With A selected out of A, B
    // and C, toggling B gives A and B; toggling A gives an empty list. The argument must be the
    // object from familyList, as an equal copy matches nothing.
    updateFamilyListItem: (state, toggled: FamilyMember) => ({
      ...state,
      selectedMembers: state.familyList.filter(
        (member) => state.selectedMembers.includes(member) !== (member === toggled),
      ),
    }),
    clearModel: () => noFamily,
  },
  effects: (dispatch: Dispatch, getState: () => RootState, requests) => ({
    async queryDetail(): Promise<{ familyId?: Id }> {
      // Has to run before the await, so that a later call can mark this one as outdated. An
      // outdated answer is not stored, but its familyId is still returned to the caller.
      const isNewest = requests.begin();
      const { familyId, isOneself, familyMemberList } = await loadFamily();
      const familyList = listOf(familyMemberList);
      if (!isNewest()) return { familyId };
      // Read after the await, so ticks made during loading count. The new list has new objects, so
      // the selection is carried over by userId; members who are gone drop out of it.
      const { selectedMembers } = getState().familyListModel;
      dispatch.familyListModel.setState({
        familyId,
        familyList,
        isOneSelf: !!isOneself,
        selectedMembers: familyList.filter(({ userId }) =>
          selectedMembers.some((selected) => sameId(selected.userId, userId)),
        ),
      });
      return { familyId };
    },

    async queryIntroduce(): Promise<void> {
      // The invitation needs none of its pictures.
      const introduceInfo = await orNone(ask(FamilyApi.queryIntroduce, null), {});
      dispatch.familyListModel.setState({ introduceInfo });
    },

    async modifyMemberTag({
      familyItem,
      tagName,
    }: {
      familyItem: FamilyMember;
      tagName: string;
    }): Promise<void> {
      // Only the server is told. The stored list keeps the old name until queryDetail runs again.
      const { familyId } = getState().familyListModel;
      await ask(
        FamilyApi.modifyMemberTag,
        { familyId, userId: familyItem.userId, tagName },
        { mayBeEmpty: true },
      );
    },

    async removeMember(): Promise<void> {
      const { familyId, selectedMembers } = getState().familyListModel;
      // Members without a userId are skipped.
      const userIdList = selectedMembers.flatMap(({ userId }) => userId ?? []);
      await ask(FamilyApi.removeMember, { familyId, userIdList }, { mayBeEmpty: true });
      // Reached only on success, so a failed removal keeps edit mode and the selection for another
      // try. The removed members stay in familyList until the next queryDetail.
      dispatch.familyListModel.setIsEdit(false);
    },

    async exit(): Promise<void> {
      // The stored familyId is left in place, because findExit compares against it.
      await ask(FamilyApi.exit, { familyId: getState().familyListModel.familyId }, { mayBeEmpty: true });
      announceChange();
    },

    /** Whether the user has left the family, after an `exit` without a response. */
    async findExit(): Promise<{ result: undefined } | undefined> {
      const { familyId } = await loadFamily();
      // If 501 is stored and 501 is loaded, the user is still a member and the exit has not
      // happened. Otherwise the wrapped result tells the caller it has, which a bare undefined
      // could not.
      if (sameId(familyId, getState().familyListModel.familyId)) return undefined;
      announceChange();
      return { result: undefined };
    },
  }),
});

interface InvitationState {
  familyTagList: InvitationRow[];
  /** The other roles. */
  familyAddMemberList: InvitationRow[];
  /**
   * Derived from familyTagList by withRows, so reducers that change rows must go through it.
   */
  canInvitation: boolean;
  failureVisible: boolean;
  failureMembers: string;
  /**
   * Stays empty until the user info has arrived, or if that fails.
   */
  userMobile: string;
}

const noInvitation: InvitationState = {
  familyTagList: [],
  familyAddMemberList: [],
  canInvitation: false,
  failureVisible: false,
  failureMembers: '',
  userMobile: '',
};

const withRows = (state: InvitationState, familyTagList: InvitationRow[]): InvitationState => ({
  ...state,
  familyTagList,
  canInvitation: invitationButtonStatus(familyTagList),
});

/**
 * An index outside the list changes no row.
 */
const withRow = (state: InvitationState, index: number, change: (row: InvitationRow) => InvitationRow) =>
  withRows(
    state,
    state.familyTagList.map((row, place) => (place === index ? change(row) : row)),
  );

/**
 * Shared by addMember and findAdded, so that both work with the same people and with numbers free
 * of blanks.
 */
const invitedIn = ({ familyTagList }: InvitationState): InvitationRow[] =>
  inviteesOf(familyTagList).map((row) => ({
    ...row,
    // On a phone the field keeps the focus when a button is pressed, and has cut nothing yet.
    tagName: cutName(row.tagName),
    mobile: deleteMobileSpace(row.mobile),
  }));

export const familyInvitationModel = createModel({
  state: noInvitation,
  reducers: {
    setState: (state, patch: Partial<InvitationState>) => ({ ...state, ...patch }),
    setFailureVisible: (state, failureVisible: boolean) => ({ ...state, failureVisible }),
    // Appending keeps the indexes of the other rows valid. The copy gives each added row its own
    // object, so one role can be added several times.
    addOtherMember: (state, role: InvitationRow) => withRows(state, [...state.familyTagList, { ...role }]),
    // Rows behind the deleted one move up by one index.
    deleteMember: (state, index: number) =>
      withRows(
        state,
        state.familyTagList.filter((_, place) => place !== index),
      ),
    // A field that was not typed keeps its value from the row. editedRow then decides the tick
    // again.
    modifyMemberInfo: (state, { index, ...typed }: { index: number; mobile?: string; tagName?: string }) =>
      withRow(state, index, (row) => editedRow(row, { ...row, ...typed })),
    // Ticks without checking the entry; an incomplete ticked row makes canInvitation false.
    addInvitationMember: (state, index: number) =>
      withRow(state, index, (row) => ({ ...row, isSelected: true })),
    removeInvitationMember: (state, index: number) =>
      withRow(state, index, (row) => ({ ...row, isSelected: false })),
    clearModel: () => noInvitation,
  },
  effects: (dispatch: Dispatch, getState: () => RootState) => ({
    async queryFamilyTagList(): Promise<void> {
      // Not awaited, so the rows need not wait for the number, and a failure is only logged.
      UserSession.getUserInfo().then(
        (user) => dispatch.familyInvitationModel.setState({ userMobile: phoneNumberOf(user) }),
        warn,
      );
      // A page that a link opened, or whose opener is still loading, does not know the family yet.
      if (!getState().familyListModel.familyList.length) await dispatch.familyListModel.queryDetail();
      const { familyTagList } = await orNone(ask(FamilyApi.queryFamilyTagList, null), {});
      // The family list is read again here, because queryDetail may just have filled it.
      dispatch.familyInvitationModel.setState(
        invitationRows(listOf(familyTagList), getState().familyListModel.familyList),
      );
    },

    /** Resolves with the results if somebody has joined; else the user has been told why not. */
    async addMember(step: Step = (pending) => pending): Promise<InvitationResult[] | undefined> {
      // A snapshot: rows edited while the requests run do not change what is sent or counted.
      const { familyInvitationModel: invitation, familyListModel: family } = getState();
      const familyMemberList = invitedIn(invitation);
      if (hasDuplicates(familyMemberList, invitation.userMobile))
        return void Toast.info('你邀请的家人中存在相同的手机号');
      // The id comes from the return value, not the state, since queryDetail stores nothing when a
      // newer call has overtaken it. The caller can wrap this extra load through step.
      const { familyId } = family.familyId ? family : await step(dispatch.familyListModel.queryDetail());
      const invitees = { familyId, familyMemberList };
      const results = await ask(FamilyApi.addMember, invitees, { explain: () => '邀请失败，请重试' });
      // A missing entry in the results counts as refused.
      const refused = results.filter((result) => !result?.joinResult).map((result) => result?.mobile);
      // With two invitees, two refusals open the dialog and return undefined; a single refusal
      // goes on and returns both results.
      if (refused.length === familyMemberList.length) {
        return void dispatch.familyInvitationModel.setState({
          failureMembers: refused.join('、'),
          failureVisible: true,
        });
      }
      announceChange();
      return results;
    },

    /** Who has joined, after an `addMember` without a response. */
    async findAdded(): Promise<{ result: InvitationResult[] } | undefined> {
      // Somebody counts as joined if the reloaded family has a member with the same number. If no
      // invitee is found, undefined tells the caller that nothing was added, and nothing is
      // announced.
      const members = listOf((await loadFamily()).familyMemberList);
      const results = invitedIn(getState().familyInvitationModel).map(({ tagName, mobile }) => ({
        tagName,
        mobile,
        joinResult: members.some((member) => deleteMobileSpace(member.mobile) === mobile),
      }));
      if (!results.some(({ joinResult }) => joinResult)) return undefined;
      announceChange();
      return { result: results };
    },
  }),
});

/**
 * Adds both models to the store's types, so that dispatch and getState know them.
 */
declare module '../store' {
  interface Models {
    familyListModel: typeof familyListModel;
    familyInvitationModel: typeof familyInvitationModel;
  }
}
// Runs on import, which is why pages and tests import this module for its effect alone.
addModel({ familyListModel, familyInvitationModel });
