import { Toast } from 'dovra-design';
import { type LoadStatus, useLoad } from '@/component/load';
import { ask, type Envelope, type Id, ServiceError } from '@/services';
import { productTypeOf, SkuService } from '../SkuService';
import type { SkuDetailRecord } from '../types';

/** Only a withdrawn SKU ends the loading view; after any other failure the user retries from it. */
export const withdrawalText = ({ code, ext }: Envelope): string | undefined =>
  code === 2 ? ext?.msg : undefined;

const withdrawal = (error: unknown) =>
  error instanceof ServiceError ? withdrawalText(error.envelope) : undefined;
const failure = (error: unknown): LoadStatus | undefined =>
  withdrawal(error) ? { status: 'success' } : undefined;

export const useSoftSkuDetail = (
  skuId?: Id | null,
  furnitureType?: number | string | null,
  onSuccess?: (sku?: SkuDetailRecord) => void,
) =>
  useLoad(
    async () => {
      if (!skuId) return undefined;
      return ask(
        SkuService.detail,
        { skuId, productType: productTypeOf(furnitureType) },
        { mayBeEmpty: true },
      );
    },
    [],
    { failure, onSuccess, onError: (error) => withdrawal(error) && Toast.info(withdrawal(error) ?? '') },
  );
