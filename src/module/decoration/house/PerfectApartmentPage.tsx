/*
 * Shows the form in which an owner adds a house or edits a known one; a house id in the params
 * decides which, and an edited house is loaded before the form appears. The component holds the
 * whole form state, while a `PerfectApartmentAction` created with the page does the loading,
 * picking and saving, and `update` lets changes be applied to that state. City and community are
 * chosen on other pages, whose results come back through the navigation params and are taken up in
 * `componentDidUpdate`. The remaining choices happen in sheets that `renderModal` shows or hides
 * by flags in the state.
 */
import { Button, Toast } from 'dovra-design';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { realName } from '@/component/common/house/HouseInfo';
import { leavePage } from '@/component/leavePage';
import { BaseTemplatePage } from '@/component/page';
import { pagePart } from '@/component/page/pagePart';
import { ChatEntry } from '@/services/chat';
import { Page } from '@/services/tracking';
import { connect } from '../store';
import { AddressEditView } from './components/AddressEditView';
import { AddressRow } from './components/AddressRow';
import { FormRenewal } from './components/FormRenewal';
import { HousePickView } from './components/HousePickView';
import { PickerModal } from './components/PickerModal';
import { UpdateDialog } from './components/UpdateDialog';
import type { Community, Id } from './HouseInfo';
import { houseName, type PickedCity, type PickedCommunity, roomName, saveBody } from './houseForm';
import {
  type EditorPage,
  type EditorState,
  emptyEditor,
  PerfectApartmentAction,
} from './PerfectApartmentAction';
import { ApartmentPicker, BuildingNumPicker } from './pickers';
import { roomKinds } from './typedAddress';
import './houseModel';

export interface PerfectApartmentParams {
  /** The house to edit, under either name; without one a new house is added. */
  houseId?: Id;
  customerHouseId?: Id;
  /**
   * Read only when `screenProps` says the page came from 'UserHomePage'; for 'home' the name comes
   * from `screenProps` itself.
   */
  customerName?: string;
  /** Who opened the page, or which picker handed back `data`. */
  localFrom?: string;
  /**
   * Its shape follows from `localFrom`: a `PickedCity` for 'CityPick', a `PickedCommunity` for
   * 'HousePick'. With another `localFrom` it is ignored.
   */
  data?: unknown;
  /** The valet order page and the rights pages pass these; they change nothing. */
  nextStep?: number;
  finishAction?: number;
  fromLocal?: boolean;
  orderId?: Id;
}

/**
 * Filled in by `connect` at the bottom, not by whoever opens the page.
 */
interface OwnProps {
  saveBuilding: (building: Partial<Community>) => void;
}

type Props = ScreenProps<PerfectApartmentParams> & OwnProps;

/** The owner's name, when the page was opened with it. */
function givenName({ navigation, screenProps }: Props): string {
  // `localFrom` is taken from `screenProps`, not from the navigation params, which later carry a
  // picker's `localFrom`. Any other origin gives an empty name, which leaves the name field
  // editable.
  const { localFrom, customerName } = screenProps ?? {};
  if (localFrom === 'home') return realName(customerName as string | undefined);
  return localFrom === 'UserHomePage' ? realName(navigation.state.params?.customerName) : '';
}

/** Adds a house of the owner, completes it or changes it. */
class PerfectApartmentPage
  extends BaseTemplatePage<PerfectApartmentParams, EditorState & { isLoading: boolean }, OwnProps>
  implements EditorPage
{
  /**
   * Field initializers run right after `super(props)`, so the action receives the page before the
   * constructor below has assigned `houseId` and `state`. Its constructor can't rely on either.
   */
  private action = new PerfectApartmentAction(this);
  private houseId: Id | undefined;

  constructor(props: Props) {
    super(props);
    const { houseId, customerHouseId } = props.navigation.state.params ?? {};
    // `||` also skips an empty string or 0: a `houseId` of '' with a `customerHouseId` of 12 edits
    // house 12.
    this.houseId = houseId || customerHouseId;
    // A name is prefilled only when a house is added, and a prefilled name is locked. With an id,
    // the name starts empty and `isLoading` starts true, so the form stays hidden until the house
    // has arrived.
    const name = this.houseId ? '' : givenName(props);
    this.state = { ...emptyEditor, name, nameEditEnable: !name, isLoading: Boolean(this.houseId) };
  }

  componentDidMount(): void {
    // Runs for both adding and editing, and nothing here waits for it. The phone is located only
    // when a house is added.
    this.action.load();
    if (this.houseId) this.loadHouse(this.houseId);
    else {
      const place = pagePart(() => this.action.locate());
      void place.load();
      this.scope.keepWhole(place);
    }
  }

  /**
   * Serves the first load, the retry of the loading view and the reload by `FormRenewal`. It
   * clears `isLoading` only on success; after a failure the flag stays true, so `renderBody` keeps
   * the loading view with its retry instead of showing an unfilled form.
   */
  private async loadHouse(houseId: Id): Promise<void> {
    try {
      await this.action.loadHouse(houseId);
      this.setState({ isLoading: false });
    } catch {
      this.loadError();
    }
  }

  /**
   * React calls this after every state change too, including those made by `takeCity` and
   * `takeCommunity`. Without the comparison by identity, the same result would be applied again
   * after each of them, without end. Picking the same city twice still counts, because `CityPick`
   * builds a new `data` object for each press.
   */
  componentDidUpdate(previous: Props): void {
    const { localFrom, data } = this.props.navigation.state.params ?? {};
    // The params keep a picker's result; only a new one counts.
    if (!data || data === previous.navigation.state.params?.data) return;
    if (localFrom === 'CityPick') this.action.takeCity(data as PickedCity);
    if (localFrom === 'HousePick') this.action.takeCommunity(data as PickedCommunity);
  }

  /**
   * Passing a function to `setState` lets `change` see the latest state even when several updates
   * are queued; returning null changes nothing. The cast turns off type checking of the argument,
   * so the signature here is what guards callers.
   */
  update(change: (state: Readonly<EditorState>) => Partial<EditorState> | null): void {
    this.setState(change as never);
  }

  leave = (): void => leavePage(this.props.navigation, { to: 'pop' });

  /**
   * The store gets its empty building before the page is popped.
   */
  finish(): void {
    this.props.saveBuilding({});
    this.leave();
  }

  /**
   * Open sheets close in any case, but the city page opens only while the house can be edited.
   */
  private openCities = (): void => {
    this.action.closeSheets();
    if (this.state.canEdit) this.redirectPage('CityPick');
  };

  private connectService = (): void => {
    this.action.closeSheets();
    ChatEntry.push();
  };

  /**
   * Leads from the apartment sheet to the building sheet. `closeSheets` is also the building
   * sheet's own cancel, so it has to run before the flag is set, or it would hide the sheet again.
   */
  private useBuildingUnit = (): void => {
    this.action.closeSheets();
    this.setState({ showBuildingNumModel: true });
  };

  renderTitle = () => this.getTitleView('完善房产', { onLeftClick: this.leave });

  renderBody() {
    const { isLoading, cityInfo, cityName, canEdit, positionIsInvalid } = this.state;
    if (isLoading) return this.renderLoading(() => this.houseId && this.loadHouse(this.houseId));
    return (
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
        <AddressRow
          city={cityInfo?.cityName ?? cityName}
          placeHolder={positionIsInvalid ? '定位匹配城市失败，请手动选择' : '请选择所在城市'}
          canEdit={canEdit}
          onPress={this.openCities}
        />
        <View style={styles.card}>{this.renderForm()}</View>
        <Text style={styles.note}>请准确填写您的房产信息，后续装修交付将以此为准。</Text>
        <Button onPress={this.action.save} style={styles.save}>
          保存
        </Button>
      </ScrollView>
    );
  }

  /**
   * Type 1 shows the form whose building, house and room are picked by pressing. Any other type
   * shows the one where the project name, house number and area can be typed. Both share the
   * `owner` props, so the name survives a change of type.
   */
  private renderForm() {
    const { type, building, houseNo, area, name, mobile, nameEditEnable, canEdit } = this.state;
    const { action } = this;
    const owner = {
      name,
      mobile,
      nameEditEnable,
      onNameChange: (text: string) => this.setState({ name: text }),
    };
    const { zoneName = '' } = building;
    if (type === 1) {
      return (
        <HousePickView
          {...owner}
          buildingName={zoneName}
          houseName={houseName(this.state)}
          roomName={roomName(this.state)}
          canEdit={canEdit}
          onBuildingPress={action.gotoPickBuilding}
          onHousePress={action.housePress}
          onRoomPress={action.roomPress}
        />
      );
    }
    // Typing a project name replaces the whole `building` with one that has just a `zoneName`;
    // other fields of a building picked earlier are dropped, because `setState` merges only the
    // top level.
    return (
      <AddressEditView
        {...owner}
        type={type}
        projectName={zoneName}
        houseNo={houseNo}
        roomName={roomName(this.state)}
        area={area}
        canEdit={canEdit}
        onHousingEstatePress={action.gotoPickBuilding}
        onProjectChange={(text) => this.setState({ building: { zoneName: text } })}
        onHouseChange={(changed) => this.setState({ houseNo: changed })}
        onRoomPress={action.layoutPress}
        onAreaChange={(digits) => this.setState({ area: digits })}
      />
    );
  }

  renderModal() {
    const { state, action } = this;
    // Each entry of `pickSource` becomes one column of the picker, its labels made of a count and
    // the unit that `roomKinds` has for the entry's id. Without a source the picker gets no
    // columns. The apartment sheet isn't mounted until `houseTypeList` exists.
    const { pickSource = [], houseTypeList, houseInfo, pickedRoom } = state;
    // A house being added has no `houseInfo`, so both sheets are then given 0.
    const remainEditCount = houseInfo?.remainEditCount ?? 0;
    return (
      <>
        <BuildingNumPicker
          isShow={state.showBuildingNumModel}
          isShowTip
          data={state.housingEstateData}
          displayInfo={state.building}
          pickedBuilding={state.pickedBuilding}
          pickedUnit={state.pickedUnit}
          pickedRoom={pickedRoom}
          remainEditCount={remainEditCount}
          onPick={action.pickBuildingNum}
          showToast={Toast.info}
          cancelModal={action.closeSheets}
        />
        {houseTypeList ? (
          <ApartmentPicker
            isShow={state.showApartmentModal}
            isShowTip
            data={houseTypeList}
            selectedApartment={pickedRoom}
            remainEditCount={remainEditCount}
            onPick={action.onPickApartment}
            useBuildingUnit={this.useBuildingUnit}
            connectService={this.connectService}
            cancelModal={action.closeSheets}
          />
        ) : null}
        <PickerModal
          isShow={state.isShowPicker}
          pickData={pickSource.map(({ id, optionList }) =>
            optionList.map((count) => `${count}${roomKinds[id].unit}`),
          )}
          pickerConfirm={action.pickerConfirm}
          pickerCancel={action.closeSheets}
        />
        {this.renderUpdateDialog()}
        {this.renderRenewal()}
        {this.renderToast()}
      </>
    );
  }

  private renderRenewal() {
    const { state, houseId } = this;
    // Nothing is rendered while a house is added or loaded, so a reload unmounts `FormRenewal` and
    // mounts it again with the new house.
    if (!houseId || !state.houseInfo || state.isLoading) return null;
    const { showBuildingNumModel, showApartmentModal, isShowPicker, canUpdateHouseModal } = state;
    // Goes into `draft` beside the result of `saveBody`, so opening a sheet alters the draft even
    // when no field has changed.
    const isChoosing = showBuildingNumModel || showApartmentModal || isShowPicker || canUpdateHouseModal;
    return (
      <FormRenewal
        navigation={this.props.navigation}
        customerHouseId={houseId}
        house={state.houseInfo}
        draft={[saveBody(state), isChoosing]}
        load={() => {
          // `loadHouse` only ever clears this flag, so it is set here to hide the old form during
          // the reload.
          this.setState({ isLoading: true });
          this.loadHouse(houseId);
        }}
      />
    );
  }

  private renderUpdateDialog() {
    const { checkCanUpdateHouse: check, canUpdateHouseModal } = this.state;
    const { closeUpdateDialog, confirmUpdate } = this.action;
    // Closes the dialog before popping the page. The inner `this.leave` is the page's own method,
    // not this constant.
    const leave = () => {
      closeUpdateDialog();
      this.leave();
    };
    return (
      <UpdateDialog
        visible={canUpdateHouseModal}
        check={check}
        onClose={closeUpdateDialog}
        onLeave={leave}
        onConfirm={confirmUpdate}
      />
    );
  }
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, paddingBottom: PreDimens.p60 },
  card: {
    margin: PreDimens.p30,
    borderRadius: PreDimens.p20,
    overflow: 'hidden',
    backgroundColor: PreColors.white,
  },
  note: {
    marginHorizontal: PreDimens.p30,
    fontSize: PreDimens.p24,
    textAlign: 'center',
    color: PreColors.warmGrey,
  },
  save: { alignSelf: 'center', marginTop: PreDimens.p30 },
});

/**
 * The first mapping returns an empty object: the page reads nothing from the store and takes only
 * `saveBuilding` from it.
 */
export default Page({ name: '完善房产' })(
  connect(
    () => ({}),
    ({ houseModel }) => ({ saveBuilding: houseModel.saveBuilding }),
  )(PerfectApartmentPage),
);
