import type { Host } from '../Host';

/** News that the service pushes to the signed-in person reach the home over the message bus. Returns what ends it. */
export async function listenForPushes(host: Host): Promise<() => void> {
  const { default: mqtt } = await import('mqtt');
  const { brokerUrl, brokerPassword } = host.service.connection;
  const client = mqtt.connect(brokerUrl, { username: 'host', password: brokerPassword, writeCache: false });
  client.subscribe('push/+');
  client.on('message', (topic, message) => {
    if (topic !== `push/${host.session?.user.id}`) return;
    // The service writes a message about it, too.
    void host.send('action_message_count');
    try {
      void host.send('message.action.home.push', JSON.parse(message.toString()));
    } catch (error) {
      // Throwing here would stop the connection's reader and lose all later pushes.
      console.warn('push', error);
    }
  });
  return () => void client.end(true);
}
