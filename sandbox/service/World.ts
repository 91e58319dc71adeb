import { randomUUID } from 'node:crypto';
import { type People, seedPeople, type User } from './account/people';
import { Broker } from './server/Broker';
import { ForcedAnswers } from './server/ForcedAnswers';
import { Uploads } from './server/Uploads';

export interface LogRecord {
  path: string;
  body: unknown;
  headers: Record<string, string>;
}

/** One independent copy of everything that the service knows. */
export class World {
  readonly log: LogRecord[] = [];
  readonly forced = new ForcedAnswers();
  readonly uploads = new Uploads();
  readonly broker = new Broker();
  readonly people: People = seedPeople();
  /** Encrypts and signs the private requests between the host application and this world. */
  readonly requestKey = randomUUID();
  lastUse = Date.now();
  private readonly sessions = new Map<string, User>();
  private lastId = 900_000;

  /** `origin` is the address under which clients reach the service, for links in responses. */
  constructor(
    readonly name: string,
    readonly origin: string,
  ) {}

  get url() {
    return `${this.origin}/worlds/${encodeURIComponent(this.name)}`;
  }

  newId() {
    this.lastId += 1;
    return this.lastId;
  }

  signIn(user: User) {
    const accessToken = randomUUID().replaceAll('-', '');
    this.sessions.set(accessToken, user);
    return accessToken;
  }

  signOut(accessToken: string) {
    this.sessions.delete(accessToken);
  }

  whoHolds(accessToken: string) {
    return this.sessions.get(accessToken);
  }
}

/** A feature's own state in a world, seeded on first use. */
export function worldPart<Part>(seed: (world: World) => Part): (world: World) => Part {
  const parts = new WeakMap<World, Part>();
  return (world) => {
    let part = parts.get(world);
    if (part === undefined) {
      part = seed(world);
      parts.set(world, part);
    }
    return part;
  };
}
