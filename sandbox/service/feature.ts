import type { HttpBindings } from '@hono/node-server';
import type { Hono } from 'hono';
import type { Handlers, UndeclaredHandlers } from './handlers';
import type { SampleLinks } from './sampleLinks';
import type { StaffActions } from './staffActions';
import type { World } from './World';

export type Env = { Bindings: HttpBindings; Variables: { world: World } };

/** The default export of `<folder>/index.ts`. The service finds it at start. */
export interface Feature {
  /** One table of handlers, or several. A path has one handler in the whole service. */
  handlers?: Handlers | Handlers[];
  undeclaredHandlers?: UndeclaredHandlers | UndeclaredHandlers[];
  /** HTTP routes and pages of its own, by where they are mounted below a world's address. */
  routes?: Record<`/${string}`, Hono<Env>>;
  /** At least one for each of the feature's routes. */
  links?: SampleLinks | ((world: World) => SampleLinks);
  staffActions?: StaffActions;
  onWorldCreated?(world: World): void;
}

export const feature = (definition: Feature): Feature => definition;
