/*
 * Keeps one World per name, made on first request and stamped with each use, while a timer removes
 * those left idle.
 */
import { World } from '../World';
import type { Features } from './features';

const IDLE = 30 * 60_000;

/** Worlds are made when first named and dropped when nobody used them for half an hour. */
export class Worlds {
  private readonly byName = new Map<string, World>();
  private readonly sweeper = setInterval(() => this.dropIdle(), IDLE / 10).unref();

  constructor(private readonly features: Features) {}

  get(name: string, origin: string): World {
    let world = this.byName.get(name);
    if (!world) {
      world = new World(name, origin);
      // The world is stored after the hooks have run, so a hook that throws leaves no
      // half-prepared world behind.
      for (const feature of Object.values(this.features)) feature.onWorldCreated?.(world);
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
      // With a sweep every 3 minutes, a world goes about 30 to 33 minutes after its last use,
      // later while its broker is busy.
      if (Date.now() - world.lastUse < IDLE || world.broker.isBusy) continue;
      this.byName.delete(name);
      void world.broker.close();
    }
  }
}
