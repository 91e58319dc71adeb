import type { ReactNode } from 'react';
import { leavePage } from '@/component/leavePage';
import { requireLogIn } from '@/services/request/requireLogIn';
import { Page } from '@/services/tracking';
import { FormRenewal } from '../components/FormRenewal';
import { UpdateDialog } from '../components/UpdateDialog';
import type { SavedHouse } from '../HomeBuildingService';
import * as HouseImages from '../HouseImages';
import type { HouseType } from '../HouseInfo';
import type { HouseSelectModalProps } from '../pickers';
import { flatTitle } from '../pickers/BuildingSheet';
import { isOtherType } from '../pickers/FloorPlan';
import { ApartmentFormBase } from './ApartmentFormBase';
import { type ApartmentForm, typeCommunity } from './apartmentForm';
import { PickedRow } from './components/FieldRow';
import { TypedFlatRows } from './components/TypedFlatRows';
import { EditApartmentActionService, type EditFormPage } from './EditApartmentActionService';
import { type EditApartmentParams, followHouse } from './followHouse';
import { changeBody } from './knownHouse';

const flatText = ({ seletedBuildings, seletedUnits, seletedRoomNums }: ApartmentForm) =>
  seletedBuildings && seletedUnits && seletedRoomNums
    ? flatTitle(seletedBuildings, seletedUnits, seletedRoomNums)
    : '';

/** Changes a house of the owner, or registers one, and goes on as its opener asked. */
class EditApartmentPage extends ApartmentFormBase<EditApartmentParams> implements EditFormPage {
  title = '完善房产';

  async load(): Promise<void> {
    const { customerHouseId } = this.getParams();
    if (!customerHouseId) return super.load();
    // A visitor would learn the house's type alone, and find the rest of the form empty.
    if (await requireLogIn()) await EditApartmentActionService.queryHouseInfoById(this, customerHouseId);
    else this.loadError();
  }

  save(): void {
    if (this.state.houseInfo) EditApartmentActionService.checkCanUpdateHouse(this);
    else EditApartmentActionService.addOrUpdateHouseInfo(this);
  }

  tellMissing(missing: string): void {
    this.showToast(missing);
  }

  houseSaved(saved: SavedHouse): Promise<void> {
    const { seletedApartment: houseType } = this.state;
    return followHouse(this, saved, Boolean(houseType && !isOtherType(houseType)));
  }

  /** The row of the flat stays as the owner filled it. */
  takeHouseType(houseType: HouseType): void {
    this.change({ seletedApartment: houseType });
  }

  private closeDialog = (): void => this.change({ updateCheck: undefined });

  private leave = (): void => {
    this.closeDialog();
    leavePage(this.props.navigation, { to: 'pop' });
  };

  private confirm = (): void => {
    this.closeDialog();
    EditApartmentActionService.addOrUpdateHouseInfo(this);
  };

  typingProps(): Partial<HouseSelectModalProps> {
    const { isTyping, typedAddress } = this.state;
    return {
      isCodeUser: true,
      editBuildingInfo: typedAddress ?? (isTyping ? {} : undefined),
      showCardHouseInfo: () => this.change({ isTyping: true }),
      editCallBack: (...names) => {
        this.change(typeCommunity(...names));
        this.closeSheet();
      },
    };
  }

  renderHouse(): ReactNode {
    const { typedAddress } = this.state;
    if (typedAddress) {
      return (
        <TypedFlatRows
          {...typedAddress}
          onChange={(values) => this.change({ typedAddress: { ...typedAddress, ...values } })}
        />
      );
    }
    return (
      <>
        <PickedRow
          icon={HouseImages.icon_building}
          label="楼栋房号"
          value={flatText(this.state)}
          placeholder="请选择楼栋房号"
          onPress={this.openBuildings}
        />
        {super.renderHouse()}
      </>
    );
  }

  private renderRenewal(): ReactNode {
    const { state } = this;
    const { customerHouseId } = this.getParams();
    if (!customerHouseId || !state.houseInfo || state.showLoading) return null;
    const { showHouseSelectMode, showBuildingHouseSelectMode, showApartmentSelectMode, updateCheck } = state;
    const isChoosing = showHouseSelectMode || showBuildingHouseSelectMode || showApartmentSelectMode;
    return (
      <FormRenewal
        navigation={this.props.navigation}
        customerHouseId={customerHouseId}
        house={state.houseInfo}
        draft={[changeBody(state), isChoosing, updateCheck]}
        load={() => {
          this.change({ showLoading: true });
          this.load();
        }}
      />
    );
  }

  renderModal(): ReactNode {
    const { updateCheck } = this.state;
    return (
      <>
        {super.renderModal()}
        {this.renderRenewal()}
        <UpdateDialog
          visible={Boolean(updateCheck)}
          check={updateCheck}
          onClose={this.closeDialog}
          onLeave={this.leave}
          onConfirm={this.confirm}
        />
      </>
    );
  }
}

export default Page({ name: '完善房产' })(EditApartmentPage);
