import { PreColors, preDismissKeyboard, type ScreenProps } from 'pre_box';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { BaseTemplatePage } from '@/component/page';
import { pagePart } from '@/component/page/pagePart';
import * as HouseImages from '../HouseImages';
import type { HouseType, Id } from '../HouseInfo';
import { areaMistake } from '../houseForm';
import {
  ApartmentSelectModal,
  BuildingHouseSelectModal,
  HouseSelectModal,
  type HouseSelectModalProps,
  openServiceChat,
  type Zone,
} from '../pickers';
import {
  type ApartmentForm,
  chooseCommunity,
  chooseFlat,
  chooseHouseType,
  communityText,
  emptyForm,
  findMissing,
  houseTypeText,
  noSheet,
} from './apartmentForm';
import { PickedRow } from './components/FieldRow';
import { NameRow } from './components/NameRow';
import { StyleSection } from './components/StyleSection';
import { SubmitButton } from './components/SubmitButton';
import {
  type ApartmentFormPage,
  type FormChange,
  SubmitApartmentActionService,
  tellRefusal,
  toastFailure,
} from './SubmitApartmentActionService';

/** The house form with its sheets. Each page built on it says how the form is saved. */
export abstract class ApartmentFormBase<Params extends { localFrom?: string }>
  extends BaseTemplatePage<Params, ApartmentForm>
  implements ApartmentFormPage
{
  abstract title: string;

  constructor(props: ScreenProps<Params>) {
    super(props);
    this.state = emptyForm;
    props.navigation.setParams({ backPressed: this.backPressed } as object);
  }

  readonly styles = pagePart(() => SubmitApartmentActionService.getStyleInfo(this));

  componentDidMount(): void {
    this.load();
    this.scope.keepWhole(this.styles);
  }

  async load(): Promise<void> {
    await Promise.all([
      SubmitApartmentActionService.getBuildingInfo(this).catch(toastFailure(this)),
      this.styles.load(),
    ]);
    this.change({ showLoading: false });
  }

  change = (values: FormChange): void => this.setState(values as ApartmentForm);

  updateLoadingStatus = (show: boolean): void => (show ? this.showPreloading() : this.dismissPreloading());

  backPressed = (): void => {
    leavePage(this.props.navigation, this.getParams().localFrom === 'HomePage' ? { tabBar: 'before' } : {});
  };

  private submit = (): void => {
    preDismissKeyboard();
    const { isSubmit, typedAddress } = this.state;
    const missing = findMissing(this.state);
    if (missing) this.tellMissing(missing);
    if (missing || isSubmit) return;
    const mistake = typedAddress && areaMistake(typedAddress.area);
    if (mistake) {
      this.showToast(mistake);
      return;
    }
    this.save();
  };

  abstract save(): void;

  /** A form that registers a house only shows by its pale button that something is missing. */
  tellMissing(_missing: string): void {}

  private openSheet = (sheet: Partial<typeof noSheet>): void => {
    preDismissKeyboard();
    this.change({ ...noSheet, ...sheet });
  };
  closeSheet = (): void => this.openSheet({});

  /** Covers the page while a sheet's list loads. An empty sheet would say that there is nothing to choose. */
  private cover(load: () => Promise<void>, onSuccess?: () => void, key?: Id): void {
    this.closeSheet();
    this.scope.run(load, {
      onBusy: this.updateLoadingStatus,
      onSuccess,
      onError: tellRefusal(this),
      key,
    });
  }
  private loadZone({ zoneId }: Zone, onSuccess?: () => void): void {
    this.cover(
      () => SubmitApartmentActionService.queryBuildingUnitNoByZoneId(this, zoneId),
      onSuccess,
      zoneId,
    );
  }

  private openCommunities = (): void => {
    const open = () => this.openSheet({ showHouseSelectMode: true });
    if (this.state.buildingProvinceList.length) open();
    else this.cover(() => SubmitApartmentActionService.getBuildingInfo(this), open);
  };

  /** Opens a sheet that shows what there is in the chosen zone. */
  private openInZone(sheet: Partial<typeof noSheet>): void {
    const { seletedPartitions: zone, apartmentList } = this.state;
    if (!zone) {
      preDismissKeyboard();
      this.showToast('请先选择您的小区');
      return;
    }
    const open = () => this.openSheet(sheet);
    if (apartmentList.length) open();
    else this.loadZone(zone, open);
  }
  private openHouseTypes = (): void => this.openInZone({ showApartmentSelectMode: true });
  openBuildings = (): void => this.openInZone({ showBuildingHouseSelectMode: true });

  private takeCommunity: HouseSelectModalProps['onSelectedCallBack'] = (province, city, estate, zone) => {
    this.change(chooseCommunity(province, city, estate, zone));
    this.loadZone(zone);
  };

  takeHouseType(houseType: HouseType): void {
    this.change(chooseHouseType(houseType));
  }

  private connectService = (): void => {
    this.closeSheet();
    openServiceChat();
  };

  renderTitle = () => this.getTitleView(this.title, { onLeftClick: this.backPressed });

  renderBody() {
    const { showLoading, customerName } = this.state;
    if (showLoading) return this.renderLoading(() => this.load());
    return (
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.form}>
        <NameRow value={customerName} onChange={(text) => this.change({ customerName: text })} />
        <PickedRow
          icon={HouseImages.icon_house}
          label="所在小区"
          value={communityText(this.state)}
          placeholder="请选择您所在的小区"
          onPress={this.openCommunities}
        />
        {this.renderHouse()}
        <SubmitButton isReady={!findMissing(this.state)} onPress={this.submit} />
      </ScrollView>
    );
  }

  renderHouse(): ReactNode {
    const { styleList } = this.state;
    return (
      <>
        <PickedRow
          icon={HouseImages.icon_floor}
          label="户型"
          value={houseTypeText(this.state)}
          placeholder="请选择您家的户型"
          onPress={this.openHouseTypes}
        />
        {styleList.length ? (
          <StyleSection styleList={styleList} onChange={(changed) => this.change({ styleList: changed })} />
        ) : null}
      </>
    );
  }

  /** How the owner can type a community that is not listed. */
  typingProps(): Partial<HouseSelectModalProps> {
    return {};
  }

  renderModal(): ReactNode {
    const { state } = this;
    return (
      <>
        <HouseSelectModal
          showHouseSelectMode={state.showHouseSelectMode}
          data={state.buildingProvinceList}
          seletedProvince={state.seletedProvinces}
          seletedCity={state.seletedCitys}
          seletedHouse={state.seletedHouses}
          seletedPartition={state.seletedPartitions}
          onSelectedCallBack={this.takeCommunity}
          cancelModal={this.closeSheet}
          {...this.typingProps()}
        />
        <ApartmentSelectModal
          showApartmentSelectMode={state.showApartmentSelectMode}
          data={state.apartmentList}
          seletedApartment={state.seletedApartment}
          onSelectedCallBack={(houseType) => this.takeHouseType(houseType)}
          useBuildingUnit={this.openBuildings}
          connecService={this.connectService}
          cancelModal={this.closeSheet}
        />
        <BuildingHouseSelectModal
          showBuildingHouseSelectMode={state.showBuildingHouseSelectMode}
          isSubmitPage
          data={state.buildingNoList}
          seletedBuilding={state.seletedBuildings}
          seletedUnit={state.seletedUnits}
          seletedRoomNum={state.seletedRoomNums}
          onSelectedCallBack={(building, unit, room) => this.change(chooseFlat(building, unit, room))}
          cancelModal={this.closeSheet}
        />
        {this.renderToast('center')}
      </>
    );
  }
}

const styles = StyleSheet.create({ form: { flex: 1, backgroundColor: PreColors.white } });
