import { readJson } from '@/component/common/utils/readJson';
import type { Id } from './HouseInfo';

/** How many rooms of each kind a house has. */
export interface RoomCounts {
  room?: number;
  livingRoom?: number;
  kitchen?: number;
  bathroom?: number;
  balcony?: number;
}

/** The kinds by their ids in the service's layout configuration. */
export const roomKinds: Record<number, { name: keyof RoomCounts; unit: string }> = {
  1: { name: 'room', unit: '室' },
  2: { name: 'livingRoom', unit: '厅' },
  3: { name: 'kitchen', unit: '厨' },
  4: { name: 'bathroom', unit: '卫' },
  5: { name: 'balcony', unit: '阳台' },
};

/** "2室 1厅 1厨 1卫 1阳台"; nothing when no count is known. */
export const layoutText = (counts: RoomCounts): string =>
  Object.values(counts).some((count) => count != null)
    ? Object.values(roomKinds)
        .map(({ name, unit }) => `${counts[name] ?? 0}${unit}`)
        .join(' ')
    : '';

/** The number of a flat, part by part. */
export interface HouseNo {
  buildingNo: string;
  unitNo: string;
  roomNo: string;
}

interface StoredAddress extends Partial<HouseNo>, RoomCounts {
  /** 2 the older form, 3 the one that the editor writes; others stand for a listed flat. */
  type?: number;
  provinceName?: string;
  city?: string;
  projectName?: string;
  area?: Id;
  // The older form's own names
  province?: string;
  community?: string;
  buildNo?: string;
}

export interface TypedAddress {
  province: string;
  city: string;
  community: string;
  houseNo: HouseNo;
  area: string;
  /** Absent when the address tells nothing of the rooms, as the older ones do. */
  roomType?: RoomCounts;
}

/** An address that the owner typed, from either of its two stored forms; nothing for a listed flat. */
export function readTypedAddress(buildingInfo?: string): TypedAddress | undefined {
  const stored = readJson<StoredAddress>(buildingInfo);
  if (stored?.type !== 2 && stored?.type !== 3) return undefined;
  const { room, livingRoom, kitchen, bathroom, balcony } = stored;
  const roomType = { room, livingRoom, kitchen, bathroom, balcony };
  const text = (part?: Id) => String(part ?? '');
  return {
    province: stored.provinceName || text(stored.province),
    city: text(stored.city),
    community: stored.projectName || text(stored.community),
    houseNo: {
      buildingNo: stored.buildingNo || text(stored.buildNo),
      unitNo: text(stored.unitNo),
      roomNo: text(stored.roomNo),
    },
    area: text(stored.area),
    roomType: layoutText(roomType) ? roomType : undefined,
  };
}
