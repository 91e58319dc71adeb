/*
 * Switches for what the phone may do and how its requests turn out. The permissions are one object
 * in the phone, so a switch passes a copy of those last rendered with its own name replaced; the
 * two outcomes are fields of their own.
 */
import { toggle } from '../controls';
import { section } from '../section';

export default section({
  title: 'Permissions and outcomes',
  column: 'left',
  order: 30,
  read: ({ phone }) => phone,
  render({ host, state: { permissions, verified, shareSucceeds } }) {
    const permission = (label: string, name: keyof typeof permissions) =>
      toggle(label, permissions[name], (isOn) => host.set({ permissions: { ...permissions, [name]: isOn } }));
    return [
      permission('Camera', 'camera'),
      permission('Microphone', 'microphone'),
      permission('Photos', 'photos'),
      permission('Notifications', 'notifications'),
      toggle('Identity is verified', verified, (verified) => host.set({ verified })),
      toggle('Sharing succeeds', shareSucceeds, (shareSucceeds) => host.set({ shareSucceeds })),
    ];
  },
});
