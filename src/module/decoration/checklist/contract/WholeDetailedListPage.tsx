/*
 * Shows a signed scheme and takes the owner through two decisions: confirming it and agreeing to
 * start the work. The loaded record sits in `state.data` and feeds the list and both bars, while
 * `state.dialog` names the open dialog; the callbacks given to `ChecklistDialogs` move it on. A
 * press on the confirm bar goes through `firstDialog`, possibly the rights reminder, and then
 * `confirm`, which sends the request when the page was opened from the home and otherwise
 * navigates to the confirmation page. The consent is sent from here in either case, and its
 * success notice leads back. The params and the rights are read once, at construction.
 */
import { Colors, Toast } from 'dovra-design';
import { CacheUtil, PreStyles } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { BaseStatePage, loadingToast } from '@/component/page';
import { Title } from '@/component/title';
import { failText, type Id } from '@/services';
import { refreshHome } from '@/services/host/refreshHome';
import { Page } from '@/services/tracking';
import { SolutionDraftService } from '../../decorate/SolutionDraftService';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import '../../mainFrame/homeFrameModel';
import { WholeOrderActionService } from '../../order/WholeOrderActionService';
import { store } from '../../store';
import { ChecklistService } from '../ChecklistService';
import { FootButton } from '../components/FootButton';
import type { ChecklistRecord } from '../types';
import { ChecklistDialogs } from './ChecklistDialogs';
import { ConfirmBar } from './ConfirmBar';
import { ContractChecklist } from './ContractChecklist';
import { type ChecklistDialog, firstDialog, type Rights } from './confirmation';

export interface WholeDetailedListParams {
  orderId: Id;
  localFrom?: string;
  /**
   * Can arrive as text, so it is compared as a string with 'true'; a plain truth test would take
   * 'false' for a yes.
   */
  isNeedConfirm?: boolean | 'true' | 'false';
  /** Until the house is handed over. */
  leaveRoomDays?: number | string;
  purchaseType?: number | string;
  /** With 3 and a `markRead` of 1, loading marks the draft `draftId` as read. */
  masterTaskStatus?: number | string;
  markRead?: number | string;
  draftId?: Id;
  /** The order page passes it; it changes nothing. */
  isConfirmed?: boolean;
  /**
   * Set by the page itself after mounting, so that its back handler can be reached through the
   * route.
   */
  backPressed?(): void;
}

interface State {
  /**
   * Undefined until the record has loaded; the list and the confirm bar wait for it.
   */
  data?: ChecklistRecord;
  dialog?: ChecklistDialog;
  /**
   * Opens the success notice and also keeps the start-work button in place but disabled, until
   * `backToHome` clears it.
   */
  showStartWorkSuccessDialog?: boolean;
  /** The consent is being sent. */
  waiting?: boolean;
}

/** The signed scheme item by item. The owner confirms it and agrees to start the work here. */
class WholeDetailedListPage extends BaseStatePage<WholeDetailedListParams, State> {
  /**
   * Has to stay above `isFromHome`, which reads it: class fields are initialised in the order they
   * are written.
   */
  readonly params = BaseStatePage.getParams({ props: this.props });
  /**
   * A copy taken at construction, so later changes in the store don't reach it. If the home's data
   * is missing the spread gives an empty object, and `firstDialog` then skips the reminder.
   */
  private readonly rights: Rights = {
    ...store.getState().homeFrameModel.mainFrameModel?.contentResponse?.masterOrderInfo,
  };
  private readonly isFromHome = this.params.localFrom === HomeFrameConst.homepage;

  componentDidMount(): void {
    const { navigation } = this.props;
    if (this.params.localFrom === 'MyPlanRecord') CacheUtil.save('MyPlanRecordPageKey', navigation.state.key);
    navigation.setParams({ backPressed: this.backPressed });
    super.componentDidMount();
    this.scope.keepFresh(() => ChecklistService.renewSelectedDesign(this, this.params.orderId));
  }

  loadData(): void {
    const { orderId, masterTaskStatus, markRead, draftId } = this.params;
    ChecklistService.querySelectedDesign(this, orderId);
    // `Number` makes '3' and 3 equal, as the params may be text; a missing one becomes NaN and the
    // draft isn't marked.
    if (Number(masterTaskStatus) === 3 && Number(markRead) === 1)
      SolutionDraftService.readDraft(this, draftId);
  }

  /**
   * Without an argument it sets `dialog` to undefined, which closes whichever of the four is open.
   */
  private show = (dialog?: ChecklistDialog) => this.setState({ dialog });

  private backPressed = () =>
    leavePage(this.props.navigation, this.isFromHome ? { tabBar: 'before' } : { to: 'pop' });

  /**
   * Closes the reminder and opens the confirmation 200 ms later, so that the one dialog can go
   * before the other comes.
   */
  private skipRights = () => {
    this.show();
    this.scope.after(200, () => this.show('confirm'));
  };

  private confirm = () => {
    const { orderId, localFrom } = this.params;
    // Undefined if the record names no adviser; the confirmation page then gets no phone number.
    const phone = this.state.data?.homeAdviserMobile;
    this.show();
    // The dialog is closed before either path, so a failed request leaves the list and the bar
    // ready for another try.
    if (this.isFromHome) ChecklistService.preConfirmSolution(this, orderId);
    else
      this.scope.leave(() =>
        this.props.navigation.navigate('WholeConfirmPage', { orderId, phone, localFrom }),
      );
  };

  /**
   * Closes the dialog first and then sends the consent. `onBusy` drives both the loading toast and
   * `waiting`, which disables the button during the request. A failure shows its message for 3000
   * ms and the button can be pressed again; a success refreshes the home but stays here until the
   * notice is dismissed.
   */
  private handleConfirmWork = () => {
    this.show();
    WholeOrderActionService.demandConfirmation(this, this.params.orderId, '', {
      onBusy: (waiting) => {
        loadingToast(waiting);
        this.setState({ waiting });
      },
      onError: (error) => Toast.info(failText(error), 3000),
      onSuccess: () => {
        refreshHome();
        this.setState({ showStartWorkSuccessDialog: true });
      },
    });
  };

  /**
   * Takes the notice down before leaving, refreshes the home once more and pops the page; the tab
   * bar is dealt with just when the page came from the home.
   */
  private backToHome = () => {
    this.setState({ showStartWorkSuccessDialog: false });
    refreshHome();
    this.scope.leave(() =>
      leavePage(this.props.navigation, { to: 'pop', tabBar: this.isFromHome ? 'before' : undefined }),
    );
  };

  renderTitle() {
    return (
      <Title title="签约方案-Tavora清单" isTitleUncut onLeftClick={this.backPressed} style={styles.title} />
    );
  }

  renderPage() {
    // The start-work button also shows while the success flag is set, so it doesn't vanish behind
    // the notice if a renewed record no longer has `confirmationFlag`.
    const { data, dialog, waiting, showStartWorkSuccessDialog } = this.state;
    const { isNeedConfirm, leaveRoomDays, purchaseType } = this.params;
    return (
      <View style={PreStyles.container}>
        {this.renderTitle()}
        {data ? (
          <ContractChecklist record={data} purchaseType={purchaseType} navigation={this.props.navigation} />
        ) : null}
        {data && String(isNeedConfirm) === 'true' ? (
          <ConfirmBar onPress={() => this.show(firstDialog(data.solutionInfo?.containLoan, this.rights))} />
        ) : null}
        {data?.confirmationFlag || showStartWorkSuccessDialog ? (
          <FootButton
            text="清单确认无误，我同意开工"
            disabled={waiting || showStartWorkSuccessDialog}
            onPress={() => this.show('startWork')}
          />
        ) : null}
        <ChecklistDialogs
          dialog={dialog}
          hasStarted={showStartWorkSuccessDialog}
          rights={this.rights}
          leaveRoomDays={leaveRoomDays}
          close={() => this.show()}
          onSkipRights={this.skipRights}
          onConfirm={this.confirm}
          onStartWork={this.handleConfirmWork}
          onDone={this.backToHome}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ title: { backgroundColor: Colors.LightGrey } });

export default Page({ name: 'Tavora清单' })(WholeDetailedListPage);
