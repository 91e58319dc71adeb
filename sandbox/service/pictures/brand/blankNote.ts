/*
 * Draws an empty clipboard with a slanted pen on a round ground, each later shape covering those
 * before it.
 */
import { line, oval, picture, round } from '../svg';

export const blankNote = () =>
  picture(
    300,
    300,
    [],
    oval(150, 150, 135, 135, '#fbf6ef'),
    round(84, 62, 132, 176, 14, '#e8d3b1'),
    round(92, 70, 116, 160, 8, '#ffffff'),
    round(122, 52, 56, 26, 10, '#a29174'),
    line('M112 116h76M112 146h76M112 176h44', '#ece9e6', 9),
    line('M186 210l52 -66', '#ffa940', 16),
  );
