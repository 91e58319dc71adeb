/*
 * Steers the chat from outside and switches its faults. The switches write straight into
 * `chat.faults`, the object that `read` returns, so the next poll compares and redraws them.
 */
import { button, toggle } from '../controls';
import { section } from '../section';

export default section({
  title: 'Chat',
  column: 'right',
  order: 30,
  read: ({ chat }) => chat.faults,
  render: ({ host: { chat }, state }) => [
    button('Message from Kel', () => void chat.askForNews()),
    button('Log in on another phone', () => chat.kickOut()),
    toggle('Delivery fails', state.failsDelivery, (isOn) => {
      chat.faults.failsDelivery = isOn;
    }),
    toggle('Connection is lost', state.isCutOff, (isOn) => {
      chat.faults.isCutOff = isOn;
      chat.reportConnection();
    }),
    toggle('Next log-in is slow', state.busyLogIns > 0, (isOn) => {
      // The fault is a count, and its switch shows on for as long as it is above zero.
      chat.faults.busyLogIns = isOn ? 10 : 0;
    }),
  ],
});
