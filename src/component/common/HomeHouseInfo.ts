type Id = string | number | null;

interface ChosenHouse {
  orderId?: Id;
  customerHouseId?: Id;
  buildingName?: string;
  buildingAddress?: string;
  roomAddress?: string;
  customerName?: string;
}

/**
 * The house chosen on the home feed, kept under "homeHouseInfo" of `CacheStorage` for all bundles. There is
 * no entry while the user has no house.
 */
export interface HomeHouseInfo<House extends ChosenHouse = ChosenHouse> {
  orderId: Id;
  customerHouseId: Id;
  houseInfo: House;
  houseList: House[];
}
