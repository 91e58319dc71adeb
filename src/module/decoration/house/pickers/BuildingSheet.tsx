/*
 * Sets up LevelSheet for a choice in three levels, where each pick supplies the list of the next:
 * `data`, then `unitsOf(building)`, then `roomNoList` of the unit. Callers bring their own
 * building and unit shapes; props not used here pass on to the sheet. With `isSubmitPage` the
 * finished choice first shows a floor plan, otherwise it goes straight to `onDone`. A room of the
 * other type gives that plan a title only, so FloorPlan shows its substitute picture.
 */
import type { Id, Room } from '../HouseInfo';
import { isOtherType } from './FloorPlan';
import { LevelSheet, type LevelSheetProps } from './LevelSheet';
import { ServiceRow } from './ServiceRow';

interface AnyBuilding {
  buildingNo: string;
}

interface AnyUnit {
  unitNo: Id;
  /**
   * May be absent until `loadUnit` has delivered the unit with its rooms.
   */
  roomNoList?: Room[];
}

type Picks<Building, Unit> = [building: Building, unit: Unit, room: Room];

interface BuildingSheetProps<Building, Unit>
  extends Pick<
    LevelSheetProps<Picks<Building, Unit>>,
    'visible' | 'isShowTip' | 'keepsPlan' | 'picked' | 'onDone' | 'onFail' | 'onClose'
  > {
  data?: readonly Building[] | null;
  unitsOf: (building: Building) => readonly Unit[] | undefined;
  /** Fetches the rooms of a unit; without it the units have theirs. */
  loadUnit?: (unit: Unit, building: Building) => Promise<Unit>;
  /** Shows the room's floor plan for a confirmation. */
  isSubmitPage?: boolean;
  connectService: () => void;
}

/** Stands among the buildings for those that are not on record. */
export const isOtherBuilding = ({ buildingNo }: AnyBuilding): boolean => buildingNo === '其他';

/**
 * Indexed by the step of the sheet, so the order must follow `levels`: 0 building, 1 unit, 2 room.
 */
const missing = ['找不到我家的楼栋号?', '找不到我家的单元号?', '找不到我家的房号?'];

/**
 * Building 3, unit 2 and room 1201 give `3栋 2单元 1201`.
 */
export const flatTitle = (building: AnyBuilding, unit: AnyUnit, room: Pick<Room, 'roomNo'>): string =>
  `${building.buildingNo}栋 ${unit.unitNo}单元 ${room.roomNo}`;

/** Picks building, unit and room. */
export function BuildingSheet<Building extends AnyBuilding, Unit extends AnyUnit>({
  data,
  unitsOf,
  loadUnit,
  isSubmitPage,
  connectService,
  ...sheet
}: BuildingSheetProps<Building, Unit>) {
  // Leaves without a pick: `onDone` is not called.
  const leaveForService = () => {
    sheet.onClose();
    connectService();
  };
  return (
    <LevelSheet<Picks<Building, Unit>>
      {...sheet}
      levels={[
        {
          name: '楼栋',
          // LevelSheet draws an empty label as a blank row that cannot be pressed, so this entry
          // keeps its place but is not a choice.
          label: (building) => (isOtherBuilding(building) ? '' : `${building.buildingNo}栋`),
          items: () => data ?? [],
        },
        {
          name: '单元',
          label: ({ unitNo }) => `${unitNo}单元`,
          items: ([building]) => unitsOf(building),
          load: loadUnit && ((unit, [building]) => loadUnit(unit, building)),
        },
        { name: '房号', label: ({ roomNo }) => roomNo, items: ([, unit]) => unit.roomNoList },
      ]}
      plan={
        isSubmitPage
          ? ([building, unit, room]) => ({
              title: flatTitle(building, unit, room),
              ...(!isOtherType(room) && {
                imgUrl: room.imgUrl,
                lines: [`${room.houseTypeName} · ${room.size}`, room.layout],
              }),
            })
          : undefined
      }
      renderFooter={(step) => <ServiceRow text={missing[step]} onPress={leaveForService} />}
    />
  );
}
