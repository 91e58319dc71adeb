import type { World } from './World';

/**
 * Data names the service's own addresses by a short scheme ("picture://plan/classic"), also inside JSON
 * texts; here, on the way out, they become addresses that the client can reach.
 */
export function withLinks(world: World, value: unknown): string {
  const places: Record<string, string> = {
    picture: `${world.origin}/pictures/`,
    media: `${world.origin}/media/`,
    api: `${world.url}/api/`,
    site: `${world.url}/site/`,
    activity: `${world.url}/activity/`,
  };
  return JSON.stringify(value).replace(
    /(?<=")(picture|media|api|site|activity):\/\//g,
    (_, scheme) => places[scheme],
  );
}

/** Publishes a message to the topic's subscribers. */
export const publish = (world: World, topic: string, message: object) =>
  void world.broker.publish(topic, withLinks(world, message));
