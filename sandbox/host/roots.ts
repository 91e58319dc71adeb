import type { BundleName, BundleRoots } from '@kelvra/platform';
import { AppRegistry } from 'react-native';

const running = new Map<HTMLElement, { unmount(): void }>();

/** Opens and closes the roots of a bundle that has been loaded. */
export const rootsOf = (name: BundleName): BundleRoots => ({
  open(initialProps) {
    const root = document.createElement('div');
    root.className = 'root';
    document.body.append(root);
    // react-native-web returns the React root, which the types leave out.
    const application: unknown = AppRegistry.runApplication(name, { rootTag: root, initialProps });
    running.set(root, application as { unmount(): void });
    return root;
  },
  close(root) {
    running.get(root)?.unmount();
    running.delete(root);
    root.remove();
  },
});
