import { hidden, outOfReach } from '@kelvra/platform';
import {
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { Keyboard, StyleSheet, View, type ViewProps } from 'react-native';
import { noteDialog } from './useHasDialog';

interface Entry {
  id: number;
  /** A dialog that is closing, or waits under another page, leaves what lies below it within reach. */
  isOpen: boolean;
  isHidden: boolean;
  view: ReactNode;
}

/** The open dialogs of a page, in the order in which they opened. */
class OpenDialogs {
  private entries: readonly Entry[] = [];
  private readonly listeners = new Set<() => void>();

  readonly current = () => this.entries;
  readonly hasOpen = () => this.entries.some(({ isOpen }) => isOpen);

  readonly watch = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  put(entry: Entry): void {
    const isKnown = this.entries.some(({ id }) => id === entry.id);
    this.change(
      isKnown
        ? this.entries.map((other) => (other.id === entry.id ? entry : other))
        : [...this.entries, entry],
    );
  }

  remove(id: number): void {
    this.change(this.entries.filter((entry) => entry.id !== id));
  }

  private newest(): number | undefined {
    return this.entries.findLast(({ isOpen }) => isOpen)?.id;
  }

  private change(entries: readonly Entry[]): void {
    const before = this.newest();
    this.entries = entries;
    // As a window of its own would, a dialog takes the keyboard away, and its own when it closes. A field that it
    // opens with gets the focus after this.
    if (this.newest() !== before) Keyboard.dismiss();
    for (const listener of this.listeners) listener();
  }
}

const LayerOfPage = createContext<OpenDialogs | undefined>(undefined);

type Surround = (dialog: ReactNode) => ReactNode;

/** Renders a dialog in the contexts of the place that opens it, which the layer lies outside of. */
export const DialogContexts = createContext<Surround>((dialog) => dialog);

function Content({ dialogs, style, ...rest }: ViewProps & { dialogs: OpenDialogs }) {
  const isCovered = useSyncExternalStore(dialogs.watch, dialogs.hasOpen);
  return <View {...rest} {...outOfReach(isCovered)} collapsable={false} style={[styles.content, style]} />;
}

function Dialogs({ dialogs }: { dialogs: OpenDialogs }) {
  const entries = useSyncExternalStore(dialogs.watch, dialogs.current);
  const newest = entries.findLastIndex(({ isOpen }) => isOpen);
  return entries.map(({ id, isHidden, view }, index) => (
    <View
      key={id}
      {...outOfReach(isHidden || index < newest)}
      collapsable={false}
      style={[StyleSheet.absoluteFill, isHidden && hidden]}
    >
      {view}
    </View>
  ));
}

/** A page's content, and above it the dialogs that it opens. The other props are those of the content's view. */
export function DialogLayer({ children, ...rest }: ViewProps) {
  const [dialogs] = useState(() => new OpenDialogs());
  return (
    <LayerOfPage value={dialogs}>
      <Content {...rest} dialogs={dialogs}>
        {children}
      </Content>
      <Dialogs dialogs={dialogs} />
    </LayerOfPage>
  );
}

let lastId = 0;

/** Renders its children in the page's layer, or in place where there is none. */
export function InDialogLayer({
  isOpen,
  isHidden,
  children,
}: Pick<Entry, 'isOpen' | 'isHidden'> & { children: ReactNode }) {
  const dialogs = useContext(LayerOfPage);
  const surround = useContext(DialogContexts);
  const [id] = useState(() => ++lastId);
  // Before the browser paints and the next key arrives, or typed text would lag behind.
  useLayoutEffect(() => {
    const view = <DialogContexts value={surround}>{surround(children)}</DialogContexts>;
    dialogs?.put({ id, isOpen, isHidden, view });
  });
  useLayoutEffect(() => () => dialogs?.remove(id), [dialogs, id]);
  useLayoutEffect(() => {
    if (isOpen) return noteDialog();
  }, [isOpen]);
  if (dialogs) return null;
  return <View style={[StyleSheet.absoluteFill, styles.inPlace, isHidden && hidden]}>{children}</View>;
}

const styles = StyleSheet.create({
  // Keeps what the page raises below the dialogs.
  content: { flex: 1, zIndex: 0 },
  inPlace: { zIndex: 1000 },
});
