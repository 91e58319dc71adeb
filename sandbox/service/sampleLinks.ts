import type { PersonName } from './account/people';

/** A link that opens a route in the seeded world. */
export interface SampleLink {
  /** Addresses in a `jsonObj` may use the short schemes, as in "picture://room/nordic-living". */
  link: `rn://${string}`;
  /** The owner when absent. */
  user?: PersonName | 'none';
  /** For pages of a staff app. */
  app?: 'tessik' | 'orlin' | 'pavex';
  /**
   * Findings that are intended on this page, by their first words. The journey over all links knows
   * "update notice" and "blank page", and does not wait for a page that "never ends loading".
   */
  allows?: string[];
}

export type SampleLinks = (SampleLink | SampleLink['link'])[];

/** An entry of `GET /worlds/NAME/links`. */
export interface ListedLink extends SampleLink {
  feature: string;
}

/** For params that are more than flat text. */
export const jsonLink = (route: `${string}/${string}`, params: object): SampleLink['link'] =>
  `rn://${route}?jsonObj=${JSON.stringify(params)}`;

/** The link's route, if the activity site serves that page of the decoration bundle too. */
export const webRouteOf = (link: string) => /^rn:\/\/decoration\/(Web(?!ViewPage)\w+)/.exec(link)?.[1];
