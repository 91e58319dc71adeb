/*
 * Turns a category key into a 24 by 24 icon made of one SVG path, orange when the state is
 * "selected" and white for any other state or none. The lookup accepts own keys of the table only,
 * so "constructor" falls back to the cabinet like any unknown key instead of finding an inherited
 * function.
 */
import { line, picture } from './svg';

const cabinet = 'M4 5h16v13H4zM12 5v13M10 11v2M14 11v2M6 18v2M18 18v2';
/**
 * Shared by three keys, so a change here alters the coffee table, the dining table and the desk
 * together.
 */
const table = 'M3 9h18M6 9l-1 10M18 9l1 10M6 13h12';
const wall = 'M3 5h18v14H3zM3 10h18M3 14.5h18M9 5v5M15 10v4.5M9 14.5V19';

/**
 * Paths must stay inside the 24 by 24 canvas with room for half of the 1.4 wide stroke, as the
 * edge cuts off the rest.
 */
const glyphs: Record<string, string> = {
  sofa: 'M5 11V7h14v4M3 11h4v3h10v-3h4v7H3zM6 18v2M18 18v2',
  armchair: 'M8 11V4h8v7M5 11h3v3h8v-3h3v6H5zM8 17l-1 4M16 17l1 4',
  coffeeTable: table,
  diningTable: table,
  desk: table,
  bed: 'M5 12V6h14v6M3 12h18v6H3zM3 18v2M21 18v2M8 10h3M13 10h3',
  mattress: 'M3 13l3-5h12l3 5v4H3zM3 13h18',
  bookshelf: 'M5 3h14v18H5zM5 9h14M5 15h14M9 5v4M15 11v4',
  floorLamp: 'M9 3h6l2 7H7zM12 10v11M8 21h8',
  pendant: 'M12 3v6M4 16a8 7 0 0 1 16 0zM10 19h4',
  rug: 'M5 6h14v12H5zM12 9l3 3-3 3-3-3zM3 8h2M3 16h2M19 8h2M19 16h2',
  art: 'M4 5h16v14H4zM4 16l5-6 4 5 3-3 4 4',
  plant: 'M8 15h8l-1 6H9zM12 15V9M12 11Q5 11 6 4q6 1 6 7M12 12q7 0 6-6-6 1-6 6',
  ornament: 'M10 3h4v5q6 6 2 13H8q-4-7 2-13z',
  woodFloor: 'M6 6h12l4 12H2zM10 6l-1 12M14 6l1 12',
  tile: 'M4 4h16v16H4zM12 4v16M4 12h16',
  paint: 'M4 4h13v5H4zM17 6h3v6h-9v3M10 15h2v6h-2z',
  wallpaper: wall,
  wallTile: wall,
  door: 'M6 21V3h12v18M4 21h16M15 12v1',
  toilet: 'M5 3h5v9H5zM5 12h15q0 5-5 6v3H8v-4z',
  shower: 'M5 21V6q0-3 4-3t4 4M9 9a4 3 0 0 1 8 0zM11 13v2M15 13v2M13 17v2',
  bathtub: 'M3 12h18q0 7-5 7H8q-5 0-5-7M6 12V5h3v2M7 19v2M17 19v2',
  hood: 'M9 3h6v7l6 5v3H3v-3l6-5zM3 15h18',
  switches: 'M4 4h16v16H4zM9 8h6v8H9zM9 12h6',
  heating: 'M3 20h18M7 16q-3-3 0-6t0-6M12 16q-3-3 0-6t0-6M17 16q-3-3 0-6t0-6',
  airConditioner: 'M3 5h18v8H3zM6 10h12M8 16v3M12 16v4M16 16v3',
  freshAir: 'M3 9h11a3 3 0 1 0-3-3M3 13h15a3 3 0 1 1-3 3M3 17h7',
  waterFilter: 'M12 3q7 8 7 12a7 6 0 0 1-14 0q0-4 7-12',
};

/** A category's line icon for a dark ground. What has none of its own is some kind of cabinet. */
export const categoryIcon = (key: string, state?: string) =>
  picture(
    24,
    24,
    [],
    line(
      Object.hasOwn(glyphs, key) ? glyphs[key] : cabinet,
      state === 'selected' ? '#ffa940' : '#ffffff',
      1.4,
      { 'stroke-linejoin': 'round' },
    ),
  );
