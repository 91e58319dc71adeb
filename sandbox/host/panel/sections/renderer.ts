import type { Host } from '../../Host';
import { button } from '../controls';
import { section } from '../section';

/** Does what a page does to start a render: subscribes the home to the topic and shows the progress float. */
async function renderPicture(host: Host) {
  const topic = `render/${host.options.world}`;
  await host.send('MQTT_HOME_DECORATION_LISTEN_TOPIC', { topic });
  host.memory.set('MQTT_RENDER_PROGRESS', '3042');
  host.renderView.start();
  await host.service.render(topic);
}

export default section({
  title: 'Renderer',
  column: 'right',
  order: 40,
  render: ({ host }) => [button('Render a picture', () => renderPicture(host))],
});
