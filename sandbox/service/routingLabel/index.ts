import { feature } from '../feature';
import type { World } from '../World';

const ask = /^router-label\/ask\/([^/]+)$/;

/**
 * Assigns each client its routing label. A client publishes {token, nickName, phone, client, os, appVersion} on
 * "router-label/ask/<its MQTT client id>" and receives the label on "router-label/<the id>".
 */
function assignLabels(world: World) {
  world.broker.onMessage((topic, message) => {
    const clientId = ask.exec(topic)?.[1];
    const user = clientId && world.whoHolds(readToken(message));
    if (user) void world.broker.publish(`router-label/${clientId}`, `lane-${user.id % 3}`);
  });
}

function readToken(message: string): string {
  try {
    return String(JSON.parse(message).token ?? '');
  } catch {
    return '';
  }
}

export default feature({ onWorldCreated: assignLabels });
