/** The fields of React's internal tree that tell what a commit rendered. */
interface Fiber {
  type: unknown;
  flags: number;
  stateNode: unknown;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
}

declare global {
  interface Window {
    probe: {
      timers: Set<number>;
      /** Called for each component that renders, with its first element. */
      onRender?: (element: Node) => void;
    };
  }
}

/** Runs in every frame before its own scripts, so it can use nothing from outside this function. */
export function installProbe(): void {
  const timers = new Set<number>();
  window.probe = { timers };

  const { setTimeout, setInterval, clearTimeout } = window as Window;
  type Callback = (...args: unknown[]) => void;
  const track = (id: number) => {
    timers.add(id);
    return id;
  };
  const clear = (id: number) => {
    timers.delete(id);
    clearTimeout(id);
  };
  Object.assign(window, {
    setTimeout(callback: Callback, delay?: number, ...args: unknown[]) {
      const id: number = setTimeout(() => {
        timers.delete(id);
        callback(...args);
      }, delay);
      return track(id);
    },
    setInterval: (callback: Callback, ...rest: [number]) => track(setInterval(callback, ...rest)),
    clearTimeout: clear,
    clearInterval: clear,
  });

  const PERFORMED_WORK = 1;
  const elementOf = (fiber: Fiber | null): Node | undefined => {
    if (!fiber) return undefined;
    return fiber.stateNode instanceof Node ? fiber.stateNode : elementOf(fiber.child);
  };
  const visit = (fiber: Fiber) => {
    const element = fiber.flags & PERFORMED_WORK && elementOf(fiber);
    if (element) window.probe.onRender?.(element);
    // A subtree that React skipped keeps its children, with the flags of an earlier commit.
    if (fiber.child === fiber.alternate?.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child);
  };
  Object.assign(window, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: (_id: number, root: { current: Fiber }) =>
        window.probe.onRender && visit(root.current),
    },
  });
}
