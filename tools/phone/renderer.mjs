/** The renderer's native side: React Native hands it the views, and it tells where a commit has led. */
import { propFault } from './styles.mjs';
import { ignoring } from './Views.mjs';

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
    unstable_getCurrentEventPriority: () => engine.priority ?? 0,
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
      engine.modals?.check();
      engine.arrangeSoon();
    },
    ...engine.dom,
    dispatchCommand: (node, name, args) => void engine.later(() => engine.command(node, name, args)),
    configureNextLayoutAnimation: (_config, done) => setTimeout(() => engine.fromNative(() => done?.()), 300),
    setIsJSResponder: ({ tag }, isResponder, blocksLists) => {
      if (isResponder) engine.responder = { tag, blocksLists };
      else if (engine.responder?.tag === tag) engine.responder = undefined;
    },
    findNodeAtPoint: (_node, x, y, done) => done(engine.hit(x, y)?.handle ?? null),
  });
}
