import { useLoad } from '@/component/load';
import { failText, listOf } from '@/services';

export const NO_SOLUTION = '你名下还没有专属方案哦';

export const useHouses = <House>(request: () => Promise<House[] | null | undefined>) =>
  useLoad(async () => listOf(await request()), [], {
    isEmpty: (houses) => !houses.length,
    failure: (error) => ({ status: 'network_error', message: failText(error, '网络异常，请稍后再试') }),
  });
