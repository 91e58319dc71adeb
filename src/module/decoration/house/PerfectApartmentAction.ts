import type { OpenRoute } from '@kelvra/platform';
import { Message, Toast } from 'dovra-design';
import { log, preDismissKeyboard } from 'pre_box';
import { Code } from '@/component/common/constants/Code';
import type { PageScope } from '@/component/page/PageScope';
import { FunNativeUtils, MessageAction, phoneNumberOf, ServiceError, sameId } from '@/services';
import { EventFunc } from '@/services/tracking';
import type { HouseBody, PatternOptions, UpdateCheck } from './HomeBuildingService';
import { HouseApi } from './HouseApi';
import type { Building, City, HouseDetail, HouseType, Id } from './HouseInfo';
import {
  chooseCity,
  chooseCommunity,
  emptyForm,
  findMistake,
  formOf,
  type HouseForm,
  houseName,
  type PickedCity,
  type PickedCommunity,
  saveBody,
} from './houseForm';
import { houseSaving } from './houseSaving';
import type { PickedFlat } from './pickers';
import { roomKinds } from './typedAddress';

export interface EditorState extends HouseForm {
  /** The owner's phone number. */
  mobile: string;
  /** The house that is being edited. */
  houseInfo?: HouseDetail;
  /** A house under contract keeps its community and its house type. */
  canEdit: boolean;
  nameEditEnable: boolean;
  /** The phone is in none of the service's cities. */
  positionIsInvalid: boolean;

  /** Buildings and house types of the community, as soon as they are there. */
  housingEstateData?: Building[];
  houseTypeList?: HouseType[] | null;
  /** The layouts to choose from. */
  pickSource?: PatternOptions[];

  showBuildingNumModel: boolean;
  showApartmentModal: boolean;
  isShowPicker: boolean;

  /** The service's verdict on the change, and whether its dialog is open. */
  checkCanUpdateHouse?: UpdateCheck;
  canUpdateHouseModal: boolean;
  /** The change that waits for the owner's consent. */
  request?: HouseBody;
}

const noSheet = { showBuildingNumModel: false, showApartmentModal: false, isShowPicker: false };
const noLists = { housingEstateData: undefined, houseTypeList: undefined };

export const emptyEditor: EditorState = {
  ...emptyForm,
  ...noSheet,
  mobile: '',
  canEdit: true,
  nameEditEnable: true,
  positionIsInvalid: false,
  canUpdateHouseModal: false,
};

/** What the editor's operations need of its page. */
export interface EditorPage {
  readonly state: Readonly<EditorState>;
  readonly scope: PageScope;
  update(change: (state: Readonly<EditorState>) => Partial<EditorState> | null): void;
  showToast(text: string): void;
  showPreloading(): void;
  dismissPreloading(): void;
  redirectPage: OpenRoute;
  /** The house is saved. */
  finish(): void;
}

const click = (what: string, id: string) =>
  EventFunc({ name: `完善房产-编辑房产-${what}`, id: `action_perfect_house_edit_${id}` });

const clicks = {
  save: click('提交保存', 'submit'),
  room: click('选择房号', 'select_house_number'),
  community: click('选择小区', 'select_area'),
  building: click('选择楼栋号', 'select_building_number'),
  houseType: click('选择户型', 'select_house_type'),
};

/** For failures that the owner can ignore or retry. */
const logFailure = (error: unknown) => log('PerfectApartmentPage', error);

/** Ignores a refusal, since asking again would bring the same one. An answer without a code is a broken server's. */
function passRefusal(error: unknown): void {
  const { code = Code.RSP_NET_BAD } = error instanceof ServiceError ? error.envelope : {};
  if (code === Code.RSP_NET_BAD) throw error;
}

const messageOf = (error: unknown) => (error instanceof Error ? error.message : '');

/** Fills the house editor, opens its pickers and saves the house. */
export class PerfectApartmentAction {
  constructor(private page: EditorPage) {}

  /** Loads what both a new and an existing house need. */
  load(): void {
    this.page.scope.load(() => this.loadPattern());
    this.page.scope.load(() => this.loadMobile());
  }

  private async loadPattern(): Promise<void> {
    const options = await HouseApi.getHousePattern();
    this.change({ pickSource: options.filter(({ id }) => id in roomKinds) });
  }

  private async loadMobile(): Promise<void> {
    this.change({ mobile: phoneNumberOf(await HouseApi.getUserInfo()) });
  }

  /** Begins a new house in the city that the phone is in. Without a location the owner chooses one. */
  async locate(): Promise<void> {
    const position = await FunNativeUtils.requestPosition()?.catch(logFailure);
    if (position?.cityName) await this.getBuildingOfCity(position.cityName);
  }

  /**
   * Rejects when the house or its flat can't be loaded: an address that is unknown isn't one still to be chosen. A flat
   * that the service doesn't list any more is.
   */
  async loadHouse(customerHouseId: Id): Promise<void> {
    const { houseInfo } = await HouseApi.getHouseInfo(customerHouseId);
    const form = formOf(houseInfo);
    this.change({
      cityInfo: undefined,
      ...noLists,
      ...form,
      // Without its id the house would be saved as another one.
      houseInfo: { customerHouseId, ...houseInfo },
      canEdit: (houseInfo.orderStatus ?? 0) < Code.state_sign,
      nameEditEnable: !form.name,
    });
    await Promise.all([
      form.type === 1 && houseInfo.zoneId && this.restoreFlat(houseInfo).catch(passRefusal),
      form.cityName && this.getBuildingOfCity(form.cityName).catch(logFailure),
    ]);
  }

  private async restoreFlat({ zoneId = '', buildingNo, unitNo, roomNo }: HouseDetail): Promise<void> {
    const buildings = await this.loadBuildingNum(zoneId);
    const building = buildings.find((candidate) => sameId(candidate.buildingNo, buildingNo));
    const isListed = building?.unitNoList?.some((unit) => sameId(unit, unitNo));
    if (!building || !unitNo || !roomNo || !isListed) return;
    const { buildingNoId } = building;
    const rooms = await HouseApi.queryRoomListByZoneIdAndBuildingIdAndUnitId(zoneId, buildingNoId, unitNo);
    this.page.update(({ pickedRoom }) => ({
      pickedBuilding: building,
      pickedUnit: { unitNo, roomNoList: rooms, roomNo },
      // The house itself may tell no house type.
      pickedRoom: pickedRoom ?? rooms.find((room) => sameId(room.roomNo, roomNo)),
    }));
  }

  private async getBuildingOfCity(name: string): Promise<City | undefined> {
    const cities = await HouseApi.getAllCityWithoutDecorate();
    const found = cities?.findLast(({ cityName }) => cityName === name);
    this.page.update(({ cityInfo }) => {
      // The owner has chosen one meanwhile.
      if (cityInfo) return null;
      return found ? { cityInfo: found } : { cityName: '', positionIsInvalid: true };
    });
    return found;
  }

  private async loadBuildingNum(zoneId: Id): Promise<Building[]> {
    const [housingEstateData, { houseTypeList }] = await Promise.all([
      HouseApi.getBuildingNumByZoneId(zoneId),
      HouseApi.getHouseTypeListByZoneId(zoneId),
    ]);
    this.page.update(({ building }) =>
      building.zoneId === zoneId ? { housingEstateData, houseTypeList } : null,
    );
    return housingEstateData;
  }

  takeCity(picked: PickedCity): void {
    this.change({ ...chooseCity(picked), ...noLists });
  }

  takeCommunity(picked: PickedCommunity): void {
    this.change({ ...chooseCommunity(picked), ...noLists });
    const { zoneId } = picked.building;
    if (picked.type === 1 && zoneId !== undefined) this.loadBuildingNum(zoneId).catch(logFailure);
  }

  gotoPickBuilding = async (): Promise<void> => {
    const { cityInfo, cityName, canEdit, houseInfo } = this.page.state;
    this.closeSheets();
    if (!cityInfo) {
      if (cityName) await this.cover(() => this.getBuildingOfCity(cityName));
      else this.page.showToast('请先选择城市');
      return;
    }
    clicks.community();
    if (!canEdit) return;
    this.page.redirectPage('HousePick', {
      localFrom: 'PerfectApartmentPage',
      buildings: cityInfo,
      cityId: houseInfo?.cityId,
    });
  };

  housePress = async (): Promise<void> => {
    const { building, housingEstateData } = this.page.state;
    clicks.building();
    this.closeSheets();
    const { zoneId, zoneName } = building;
    if (!zoneName || zoneId === undefined) this.page.showToast('请先选择小区');
    else if (housingEstateData || (await this.cover(() => this.loadBuildingNum(zoneId))))
      this.change({ showBuildingNumModel: true });
  };

  roomPress = async (): Promise<void> => {
    const { state } = this.page;
    const { zoneId = '' } = state.building;
    clicks.houseType();
    this.closeSheets();
    if (!houseName(state)) this.page.showToast('请先选择楼栋房号');
    else if (!state.canEdit) return;
    else if (state.houseTypeList || (await this.cover(() => this.loadBuildingNum(zoneId))))
      this.change({ showApartmentModal: true });
  };

  layoutPress = async (): Promise<void> => {
    this.closeSheets();
    if (this.page.state.pickSource || (await this.cover(() => this.loadPattern())))
      this.change({ isShowPicker: true });
  };

  pickBuildingNum = ({ building, unit, room }: PickedFlat): void => {
    clicks.room();
    this.change({ pickedBuilding: building, pickedUnit: unit, pickedRoom: room });
  };

  onPickApartment = (houseType: HouseType): void => {
    clicks.houseType();
    // The room stays the same one.
    this.page.update(({ pickedRoom }) => ({
      pickedRoom: { ...houseType, roomNo: pickedRoom?.roomNo ?? '' },
    }));
  };

  pickerConfirm = (_labels: string[], indexes: number[]): void => {
    this.page.update(({ pickSource = [] }) => ({
      isShowPicker: false,
      roomType: Object.fromEntries(
        pickSource.map(({ id, optionList }, column) => [roomKinds[id].name, optionList[indexes[column]]]),
      ),
    }));
  };

  closeSheets = (): void => {
    preDismissKeyboard();
    this.change(noSheet);
  };

  save = async (): Promise<void> => {
    let { state } = this.page;
    const { cityInfo, cityName } = state;
    const findCity = async (name: string) => {
      state = { ...state, cityInfo: await this.getBuildingOfCity(name) };
    };
    if (!cityInfo && cityName && !(await this.cover(() => findCity(cityName)))) return;
    const mistake = findMistake(state);
    if (mistake) {
      this.page.showToast(mistake);
      return;
    }
    const request = saveBody(state, state.houseInfo?.customerHouseId);
    await this.submit(request, state.houseInfo && (() => HouseApi.checkCanUpdateHouse(request)));
  };

  closeUpdateDialog = (): void => this.change({ canUpdateHouseModal: false });

  confirmUpdate = async (): Promise<void> => {
    this.closeUpdateDialog();
    const { request } = this.page.state;
    if (request) await this.submit(request);
  };

  /** A change that the check does not simply allow waits for the owner's consent. */
  private submit(request: HouseBody, check?: () => Promise<UpdateCheck>): Promise<void> {
    const { page } = this;
    const { save, ...saving } = houseSaving(request);
    return page.scope.write(
      async (step) => {
        const verdict = check && (await step(check()));
        if (!verdict || verdict.checkResultType === 1) return save(step);
        this.change({ request, checkCanUpdateHouse: verdict, canUpdateHouseModal: true });
        return undefined;
      },
      {
        ...saving,
        onBusy: (isBusy) => (isBusy ? page.showPreloading() : page.dismissPreloading()),
        onDone(saved) {
          if (!saved) return;
          const { houseId } = saved;
          Toast.success('保存成功');
          clicks.save({ houseId, result: '成功' });
          Message.sendMessage(MessageAction.ACTION_SAVE_HOUSE_PROPERTY, { customerHouseId: houseId });
        },
        onSuccess: (saved) => saved && page.scope.leave(() => page.finish()),
        onError(error) {
          clicks.save({ result: '失败' });
          page.showToast(messageOf(error));
        },
      },
    );
  }

  /** Blocks the page while the task runs. Resolves with whether it succeeded, and reports a failure to the user. */
  private async cover(task: () => Promise<unknown>): Promise<boolean> {
    this.page.showPreloading();
    try {
      await task();
      return true;
    } catch (error) {
      this.page.showToast(messageOf(error));
      return false;
    } finally {
      this.page.dismissPreloading();
    }
  }

  private change(values: Partial<EditorState>): void {
    this.page.update(() => values);
  }
}
