import type { User } from './account/people';
import type { Order } from './order/orders';
import type { World } from './World';

/** The signed-in person, and the order that is chosen on the panel. */
interface StaffScene {
  world: World;
  user?: User;
  order?: Order;
}

/** Something that only staff can do: a button on the panel. */
interface StaffAction {
  /** In English and unique among the offered actions; tests run an action by it. */
  label: string;
  /** Makes it a switch in this position; `run` flips it. */
  isOn?: boolean;
  /** The order waits for this step. A "fallback" step counts only while no feature offers its own. */
  isNext?: boolean | 'fallback';
  /** May throw a `Refusal`. */
  run(): unknown;
}

/** Returns what applies now; falsy entries are skipped, so `condition && { ... }` works. */
export type StaffActions = (scene: StaffScene) => (StaffAction | false | undefined)[];

export interface StaffQuery {
  /** A person of the seeds, or "none". */
  user?: string;
  /** The person's first order when absent. */
  orderId?: number | string;
}

/** The response of `GET` and `POST /worlds/NAME/actions`. */
export interface StaffOffer {
  orders: { orderId: number; stage: string }[];
  orderId?: number;
  actions: { feature: string; label: string; isOn?: boolean; isNext: boolean }[];
}
