/*
 * Splits a home's area over the rooms of its plan and prices a design for each room, or for the
 * whole home, in every style. `spacesOf` decides which rooms exist and how large they are,
 * `roomDesigns` multiplies each area by a style's price per square, and `homeDesigns` does the
 * same with the undivided area. Room prices are rounded one by one, so their sum can differ
 * slightly from the whole-home price.
 */
import { planOfType } from '../house/communities';
import { areaOf, type House } from '../house/houses';
import { plans } from '../house/plans';
import { styles } from './styles';

const LIVING_ROOM = 1;
const DINING_ROOM = 2;

/** How a home's area, and with it the price, spreads over its rooms. */
function spacesOf(house: House) {
  // The first count is the bedrooms and the fourth the bathrooms; a house type without a known
  // plan counts as `family`.
  const [bedrooms, , , bathrooms] = (planOfType(house.houseTypeId)?.plan ?? plans.family).counts;
  const spaces = [
    { spaceId: LIVING_ROOM, spaceName: '客厅', picture: 'living', share: 3, bindGroup: [DINING_ROOM] },
    { spaceId: DINING_ROOM, spaceName: '餐厅', picture: 'dining', share: 1, bindGroup: [LIVING_ROOM] },
    { spaceId: 3, spaceName: '主卧', picture: 'bedroom', share: 2 },
    { spaceId: 4, spaceName: '次卧', picture: 'kids', share: bedrooms > 1 ? 1.5 : 0 },
    { spaceId: 5, spaceName: '书房', picture: 'study', share: bedrooms > 2 ? 1.5 : 0 },
    { spaceId: 6, spaceName: '厨房', picture: 'kitchen', share: 1.5 },
    { spaceId: 7, spaceName: '卫生间', picture: 'bath', share: bathrooms },
  ].filter(({ share }) => share > 0);
  // With three bedrooms and one bathroom the shares add up to 11.5, so a home of 115 gives the
  // living room 115 * 3 / 11.5 = 30.
  const whole = spaces.reduce((sum, { share }) => sum + share, 0);
  return spaces.map(({ share, ...space }) => ({ ...space, area: (areaOf(house) * share) / whole }));
}

/** For each room the designs of every style, so that a customer can mix them. */
export const roomDesigns = (house: House) =>
  spacesOf(house).map(({ spaceId, spaceName, picture, area, bindGroup = [] }) => ({
    spaceId,
    spaceName,
    bindGroup,
    spaceProgramList: styles.map(({ id, key, name, pricePerSquare }) => ({
      seriesId: id,
      seriesName: name,
      spaceProgramList: [
        {
          programId: id * 100,
          roomId: id * 100 + spaceId,
          name: `${name}${spaceName}`,
          style: name,
          headImgUrl: `picture://room/${key}-${picture}`,
          spaceSeriesId: id,
          spaceSeriesName: name,
          spacePrice: Math.round(area * pricePerSquare),
          programDiscount: 5,
          furnitureNum: 4 + ((id + spaceId) % 5),
          category: 1,
        },
      ],
    })),
  }));

/** A design of the whole home in every style, by series. */
export const homeDesigns = (house: House) =>
  styles.map(({ id, key, name, pricePerSquare }) => ({
    seriesId: id,
    seriesName: name,
    programNum: 1,
    programList: [
      {
        programId: id * 100,
        name: `${name}·全屋方案`,
        style: name,
        headImgUrl: `picture://room/${key}-living`,
        price: Math.round(areaOf(house) * pricePerSquare),
      },
    ],
  }));
