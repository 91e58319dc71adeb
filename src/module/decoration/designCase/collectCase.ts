import { events } from '@kelvra/platform';
import { ask, BaseService, type Id } from '@/services';

export interface CollectBody {
  dnaId: Id;
  /** The state before the press. */
  userCollect?: boolean;
}

const collectCalls = {
  collect: BaseService.operation('/dna/collect')<CollectBody>(),
  cancelCollect: BaseService.operation('/dna/cancelCollect')<CollectBody>(),
};

/** Collects a case or gives it up, and tells every open list of the bundle. */
export async function setCollection(body: CollectBody, isCollected: boolean): Promise<void> {
  await ask(isCollected ? collectCalls.cancelCollect : collectCalls.collect, body, { mayBeEmpty: true });
  events.emit('dnaCollectChanged', { dnaId: body.dnaId, userCollect: !isCollected });
}

declare global {
  interface ServiceCalls {
    collectCalls: typeof collectCalls;
  }
  interface BundleEvents {
    dnaCollectChanged: Required<CollectBody>;
  }
}
