import { DAY, timeText } from '../dates';
import { text } from '../endpoint';
import type { UndeclaredHandlers } from '../handlers';

const stops = [
  ['【上海市】包裹正在派送中，快递员：李师傅，电话：13801380138', 0.1],
  ['【上海市】快件已到达浦东配送中心', 0.4],
  ['【苏州市】快件离开苏州转运中心，发往上海', 1],
  ['【佛山市】快件已揽收', 2.6],
] as const;

/** Parcel tracking. Parcels are in transit in every world; a number that ends in 0 still waits for the courier. */
export const logistics: UndeclaredHandlers = {
  '/kuaidi100/viewKuadi100ByOrder': ({ logisticNum }) => {
    const number = text(logisticNum);
    if (!number || number.endsWith('0'))
      return { result: 0, message: '商家已下单，等待快递员揽收', data: [] };
    return {
      result: 1,
      stateDesc: '派件中',
      message: 'ok',
      data: stops.map(([context, days]) => ({ context, time: timeText(Date.now() - days * DAY) })),
    };
  },
};
