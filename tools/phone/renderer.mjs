/** The renderer's native side: React Native hands it the views, and it tells where a commit has led. */
import { ignoring } from './Runtime.mjs';
import { Spills } from './Spills.mjs';
import { propFault } from './styles.mjs';

export function renderer(engine) {
  const merged = (node, props) => {
    const all = { ...node.props };
    for (const [name, value] of Object.entries(props ?? {})) {
      if (value === null || value === undefined) delete all[name];
      else all[name] = value;
      const fault = propFault(name, value);
      if (fault) engine.report(`${node.view} refuses ${fault}`, engine.placeOf(node));
    }
    return all;
  };
  const clone = (node, props, children) => ({
    ...node,
    props: props ? merged(node, props) : node.props,
    children,
  });
  return ignoring({
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    unstable_getCurrentEventPriority: () => engine.priority,
    registerEventHandler: (handler) => {
      engine.handler = handler;
    },
    createNode(tag, view, _root, props, handle) {
      const node = { tag, view, props: {}, children: [], handle };
      return Object.assign(node, { props: merged(node, props) });
    },
    cloneNode: (node) => clone(node, undefined, [...node.children]),
    cloneNodeWithNewChildren: (node, children = []) => clone(node, undefined, children),
    cloneNodeWithNewProps: (node, props) => clone(node, props, [...node.children]),
    cloneNodeWithNewChildrenAndProps: (node, ...rest) =>
      clone(node, rest.at(-1), rest.length > 1 ? rest[0] : []),
    createChildSet: () => [],
    appendChild: (parent, child) => {
      if (child.view === 'RCTRawText' && !/Text$/.test(parent.view)) {
        engine.report(`"${child.props.text}" stands outside a Text`, engine.placeOf(parent));
      }
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set, child) => {
      set.push(child);
    },
    completeRoot: (root, set) => {
      // One that has been closed may still end its work.
      if (!engine.surfaces.has(root)) return;
      engine.surfaces.set(root, set);
      engine.lastCommit = performance.now();
      engine.arrangeSoon();
    },
    ...dom(engine),
    dispatchCommand: (node, name, args) => void engine.later(() => engine.command(node, name, args)),
    configureNextLayoutAnimation: (_config, done) => setTimeout(() => engine.fromNative(() => done?.()), 300),
    setIsJSResponder: ({ tag }, isResponder, blocksLists) => {
      if (isResponder) engine.responder = { tag, blocksLists };
      else if (engine.responder?.tag === tag) engine.responder = undefined;
    },
    findNodeAtPoint: (_node, x, y, done) => done(engine.hit(x, y)?.handle ?? null),
  });
}

/** How React Native asks for places. */
export function dom(engine) {
  const rect = (node) => engine.rectOf(node);
  const frame = (node) => engine.layout.frame(node.tag) ?? { x: 0, y: 0 };
  return ignoring({
    measure: (node, done) => {
      const [x, y, width, height] = rect(node);
      done(frame(node).x, frame(node).y, width, height, x, y);
    },
    measureInWindow: (node, done) => done(...rect(node)),
    measureLayout: (node, other, _fail, done) => {
      const [[x, y, width, height], [left, top]] = [rect(node), rect(other)];
      done(x - left, y - top, width, height);
    },
    getBoundingClientRect: rect,
    getOffset: (node) => [undefined, frame(node).y, frame(node).x],
    getInnerSize: (node) => rect(node).slice(2),
    getScrollPosition: (node) => {
      const { x = 0, y = 0 } = engine.scrolls.get(node.tag) ?? {};
      return [x, y];
    },
    getParentNode: (node) => engine.around(node)[1]?.handle ?? null,
    getScrollSize: (node) => {
      const { right, bottom } = new Spills(engine.layout).ofContent(node);
      return [frame(node).width + right, frame(node).height + bottom].map(Math.round);
    },
    getChildNodes: () => [],
    // How JavaScript animates a view.
    setNativeProps: ({ tag }, props) => {
      const [node, ...outer] = engine.around({ tag });
      if (!node) return;
      node.props = { ...node.props, ...props };
      for (const view of [node, ...outer]) engine.layout.renew(view);
      engine.arrangeSoon();
    },
    isConnected: (node) => engine.isMounted(node),
    linkRootNode: () => ({}),
    getTagName: (node) => `RN:${node.view}`,
  });
}
