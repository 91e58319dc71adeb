import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, ScrollView, type ScrollViewProps } from 'react-native';

interface StripGroup {
  views: Map<number, ScrollView>;
  /** The number of the strip that was touched last; only it moves the others. */
  touchIndexScroll: number;
  offset: number;
}

const newGroup = (): StripGroup => ({ views: new Map(), touchIndexScroll: 0, offset: 0 });
const Group = createContext(newGroup());

/** The strips inside scroll sideways together. */
export function Strips({ children }: { children: ReactNode }) {
  const [group] = useState(newGroup);
  return <Group value={group}>{children}</Group>;
}

export function Strip({ number, ...props }: ScrollViewProps & { number: number }) {
  const group = useContext(Group);
  const view = useRef<ScrollView>(null);
  useEffect(() => {
    if (view.current) group.views.set(number, view.current);
    return () => void group.views.delete(number);
  }, [group, number]);

  const follow = () => view.current?.scrollTo({ x: group.offset, y: 0, animated: false });
  const mayCoast = useRef(false);

  function lead() {
    mayCoast.current = true;
    const former = group.views.get(group.touchIndexScroll);
    group.touchIndexScroll = number;
    if (former !== view.current) former?.scrollTo({ x: group.offset, y: 0, animated: false });
  }
  /** An iPhone's strip may go on although another one leads by now. */
  function comeToRest() {
    if (mayCoast.current && group.touchIndexScroll !== number) follow();
    mayCoast.current = false;
  }
  function moveOthers({ contentOffset: { x } }: NativeScrollEvent) {
    if (group.touchIndexScroll !== number) return;
    group.offset = x;
    for (const [other, strip] of group.views)
      if (other !== number) strip.scrollTo({ x, y: 0, animated: false });
  }
  // Only a browser has a wheel. Its drag goes unreported while the strip is still following another.
  const wheelProps: object = { onWheel: lead };
  // A mouse sends no touch. A strip that merely follows can report a drag too, but at the shared offset.
  function beginDrag(event: NativeScrollEvent) {
    if (Math.abs(event.contentOffset.x - group.offset) < 1) return;
    lead();
    moveOthers(event);
  }

  return (
    <ScrollView
      {...props}
      {...wheelProps}
      ref={view}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={1}
      onTouchStart={lead}
      onScrollBeginDrag={({ nativeEvent }) => beginDrag(nativeEvent)}
      onScroll={({ nativeEvent }) => moveOthers(nativeEvent)}
      onMomentumScrollEnd={comeToRest}
      // The list mounts the strips further down only when they come near.
      onContentSizeChange={follow}
    />
  );
}
