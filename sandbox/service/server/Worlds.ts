import { World } from '../World';
import { assignLabels } from './routingLabel';

const IDLE = 30 * 60_000;

/** Worlds are made when first named and dropped when nobody used them for half an hour. */
export class Worlds {
  private readonly byName = new Map<string, World>();
  private readonly sweeper = setInterval(() => this.dropIdle(), IDLE / 10).unref();

  get(name: string, origin: string): World {
    let world = this.byName.get(name);
    if (!world) {
      world = new World(name, origin);
      assignLabels(world);
      this.byName.set(name, world);
    }
    world.lastUse = Date.now();
    return world;
  }

  async close() {
    clearInterval(this.sweeper);
    await Promise.all([...this.byName.values()].map((world) => world.broker.close()));
    this.byName.clear();
  }

  private dropIdle() {
    for (const [name, world] of this.byName) {
      if (Date.now() - world.lastUse < IDLE || world.broker.isBusy) continue;
      this.byName.delete(name);
      void world.broker.close();
    }
  }
}
