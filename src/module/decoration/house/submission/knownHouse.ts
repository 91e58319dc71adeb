import { realName } from '@/component/common/house/HouseInfo';
import { sameId } from '@/services';
import type { HouseBody } from '../HomeBuildingService';
import type { HouseDetail, Id } from '../HouseInfo';
import { readTypedAddress } from '../typedAddress';
import { type ApartmentForm, submissionBody } from './apartmentForm';

/** The service writes -1, or nothing, for what a house does not have. */
const isKnown = (value?: Id): value is Id => value !== undefined && value !== '' && String(value) !== '-1';

/** The form of a house that is registered already, from what the house itself tells. */
export function formOf(house: HouseDetail): Partial<ApartmentForm> {
  const owner = { houseInfo: house, customerName: realName(house.customerName) };
  const typedAddress = readTypedAddress(house.buildingInfo);
  if (typedAddress) return { ...owner, typedAddress };

  const { zoneId, buildingId, houseTypeId, buildingNo, unitNo, roomNo } = house;
  if (!isKnown(zoneId) || !isKnown(buildingId)) return owner;
  const { houseTypeName = '', size = '', layout = '', imgUrl = '' } = house;
  const [handoverDate = ''] = house.handoverDate?.split(' ') ?? [];
  const houseType = { houseTypeId: houseTypeId ?? '', houseTypeName, size, layout, imgUrl };
  return {
    ...owner,
    seletedHouses: { buildingId, buildingName: house.buildingName ?? '', zoneList: [] },
    seletedPartitions: { zoneId, zoneName: house.zoneName ?? '' },
    seletedApartment: isKnown(houseTypeId) ? houseType : undefined,
    handoverDate,
    ...(isKnown(buildingNo) &&
      isKnown(unitNo) &&
      isKnown(roomNo) && {
        seletedBuildings: { buildingNo, handoverDate, unitList: [] },
        seletedUnits: { unitNo, roomNoList: [] },
        seletedRoomNums: { ...houseType, roomNo },
      }),
  };
}

/** Replaces the house's own values with the matching records of the loaded lists. */
export function findInLists(form: ApartmentForm): Partial<ApartmentForm> {
  const { seletedPartitions, seletedBuildings, seletedUnits, seletedRoomNums } = form;
  const communities = form.buildingProvinceList.flatMap((seletedProvinces) =>
    seletedProvinces.cityList.flatMap((seletedCitys) =>
      seletedCitys.buildingList.flatMap((seletedHouses) =>
        seletedHouses.zoneList.map((zone) => ({
          seletedProvinces,
          seletedCitys,
          seletedHouses,
          seletedPartitions: zone,
        })),
      ),
    ),
  );
  const community = communities.find((found) =>
    sameId(found.seletedPartitions.zoneId, seletedPartitions?.zoneId),
  );
  const building = form.buildingNoList.find(({ buildingNo }) =>
    sameId(buildingNo, seletedBuildings?.buildingNo),
  );
  const unit = building?.unitList.find(({ unitNo }) => sameId(unitNo, seletedUnits?.unitNo));
  const room = unit?.roomNoList.find(({ roomNo }) => sameId(roomNo, seletedRoomNums?.roomNo));
  return {
    ...community,
    ...(room && {
      seletedBuildings: building,
      seletedUnits: unit,
      seletedRoomNums: room,
      handoverDate: building?.handoverDate ?? '',
    }),
  };
}

/** The request that saves the house under its id; without one it registers a new house. */
export function changeBody(form: ApartmentForm): HouseBody {
  const customerHouseId = form.houseInfo?.customerHouseId ?? '';
  const { typedAddress, customerName } = form;
  if (!typedAddress) return { customerHouseId, ...submissionBody(form) };
  const { province, city, community, houseNo, area, roomType } = typedAddress;
  const { buildingNo: buildNo, unitNo, roomNo } = houseNo;
  const address = { type: 2, province, city, community, buildNo, unitNo, roomNo, area, ...roomType };
  return { customerHouseId, customerName, buildingInfo: JSON.stringify(address) };
}
