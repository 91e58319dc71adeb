/*
 * Turns the sparse records of the service into the complete ones that the types promise. The
 * readers for lists filter with having first and then fill the remaining gaps, going down level by
 * level through nested lists. They return new arrays and leave the input alone.
 */
import type { Sparse } from '@/services/request/Sparse';
import type { PatternOptions, Province, ZoneHouses } from '../HomeBuildingService';
import type { Building, City, HouseDetail, HouseType, Room } from '../HouseInfo';

// The pickers work on complete records. An entry without its name or id can be neither shown nor saved, so
// it is dropped here; other gaps become empty.

type List<Item> = readonly Sparse<Item>[] | null | undefined;
/**
 * Tells the compiler that the named fields are there, so later steps need no checks for them.
 */
type With<Item, Name extends keyof Item> = Item & { [Key in Name]-?: NonNullable<Item[Key]> };

/**
 * Only null and undefined count as missing: an id of 0 or an empty name stays. A null list gives
 * an empty one, and a null entry is dropped.
 */
const having = <Item extends object, Name extends keyof Item>(
  list: readonly Item[] | null | undefined,
  ...names: Name[]
) => (list ?? []).filter((item): item is With<Item, Name> => names.every((name) => item?.[name] != null));

/**
 * Removes top-level nulls only; nulls deeper inside stay.
 */
export const readHouse = (house: Sparse<HouseDetail>): HouseDetail =>
  Object.fromEntries(Object.entries(house).filter(([, value]) => value !== null));

/**
 * A city needs its id here, whereas readProvinces keeps one without it and sets the id to ''.
 */
export const readCities = (cities: List<City>): City[] =>
  having(cities, 'cityId', 'cityName').map((city) => ({
    ...city,
    provinceId: city.provinceId ?? '',
    provinceName: city.provinceName ?? '',
    buildingList: having(city.buildingList, 'zoneId', 'zoneName', 'buildingId'),
  }));

export const readProvinces = (provinces: List<Province>): Province[] =>
  having(provinces, 'provinceName').map((province) => ({
    ...province,
    provinceId: province.provinceId ?? '',
    cityList: having(province.cityList, 'cityName').map((city) => ({
      ...city,
      cityId: city.cityId ?? '',
      buildingList: having(city.buildingList, 'buildingId', 'buildingName').map((estate) => ({
        ...estate,
        zoneList: having(estate.zoneList, 'zoneId', 'zoneName'),
      })),
    })),
  }));

export const readBuildings = (buildings: List<Building>): Building[] =>
  having(buildings, 'buildingNo', 'buildingNoId').map((building) => ({
    ...building,
    unitNoList: building.unitNoList ?? undefined,
    handoverDate: building.handoverDate ?? undefined,
  }));

const readHouseType = (type: Sparse<HouseType>): HouseType => ({
  houseTypeId: type.houseTypeId ?? 0,
  houseTypeName: type.houseTypeName ?? '',
  size: type.size ?? '',
  layout: type.layout ?? '',
  imgUrl: type.imgUrl ?? '',
});

/**
 * The type's fields are spread last, so that their defaults replace the nulls of the room.
 */
export const readRooms = (rooms: List<Room>): Room[] =>
  having(rooms, 'roomNo').map((room) => ({ ...room, ...readHouseType(room) }));

/**
 * Reads a building by its number alone; readBuildings asks for buildingNoId as well.
 */
export const readZoneHouses = ({ buildingNoList, houseTypeList }: Sparse<ZoneHouses>): ZoneHouses => ({
  buildingNoList: having(buildingNoList, 'buildingNo').map((building) => ({
    ...building,
    handoverDate: building.handoverDate ?? undefined,
    unitList: having(building.unitList, 'unitNo').map((unit) => ({
      ...unit,
      roomNoList: readRooms(unit.roomNoList),
    })),
  })),
  houseTypeList: having(houseTypeList, 'houseTypeId', 'houseTypeName').map(readHouseType),
});

export const readPatterns = (patterns: List<PatternOptions>): PatternOptions[] =>
  having(patterns, 'id', 'optionList');
