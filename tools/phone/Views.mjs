/** The views that React has committed: where they stand, and which one a finger touches. */
import { isModal, isParagraph, isScroll, Layout } from './Layout.mjs';
import { Spills } from './Spills.mjs';
import { touchTarget } from './touchTarget.mjs';
import { placeIn } from './transforms.mjs';

const toolkitNames =
  /^(View|Text|Pressable|(Base)?Image|ScrollView|Modal|Animated|Virtualized|CellRenderer|FlatList|StaticRenderer|(Internal)?TextInput|Provider|Context|Wrapper|KeyboardAvoiding|.*_withRef)/;

const ignored = () => {};
/** An object whose other operations do nothing. */
export const ignoring = (members) =>
  new Proxy(members, { get: (_, name) => members[name] ?? (name === 'then' ? undefined : ignored) });

export class Views {
  /** By root tag, the newest last: the outermost views. */
  surfaces = new Map();
  constructor(window) {
    this.window = window;
    this.layout = new Layout(window);
  }

  /** The components around a view, innermost first. */
  placeOf(node) {
    const names = [];
    for (let fiber = node.handle; fiber && names.length < 4; fiber = fiber.return) {
      const { type } = fiber;
      const { displayName, name = displayName } =
        typeof type === 'function' ? type : (type?.render ?? type?.type ?? {});
      // What is around a page is the same for all.
      if (name === 'PageGuard') break;
      if (name?.length > 1 && !toolkitNames.test(name)) names.push(name);
    }
    return names.join(' < ');
  }

  propsOf(node) {
    return node.handle?.stateNode?.canonical?.currentProps ?? node.handle?.memoizedProps ?? {};
  }

  /** An iPhone's native list isn't told which way it goes: its content decides. */
  isSideways(list) {
    return Boolean(this.propsOf(list).horizontal);
  }

  textOf(node) {
    if (node.view === 'RCTRawText') return String(node.props.text ?? '');
    return node.children.map((child) => this.textOf(child)).join('');
  }

  /** What a person would call a button or field. */
  nameOf(node) {
    return this.propsOf(node).accessibilityLabel || this.textOf(node).trim() || node.props.placeholder || '';
  }

  isPressable(node) {
    const { onClick, onStartShouldSetResponder } = this.propsOf(node);
    return (
      !isScroll(node.view) && [onClick, onStartShouldSetResponder].every((hear) => typeof hear === 'function')
    );
  }

  all() {
    return [...this.surfaces.values()].flat();
  }

  /** A finger and an eye reach the newest root alone. */
  get front() {
    return [...this.surfaces.values()].at(-1) ?? [];
  }

  find(isWanted, nodes = this.front) {
    for (const node of nodes) {
      const found = isWanted(node) ? node : this.find(isWanted, node.children);
      if (found) return found;
    }
    return undefined;
  }

  holds(outer, { tag }) {
    return outer.tag === tag || Boolean(this.find((node) => node.tag === tag, outer.children));
  }

  /** A view and all around it, innermost first. */
  around({ tag }, nodes = this.all()) {
    for (const node of nodes) {
      if (node.tag === tag) return [node];
      const inner = this.around({ tag }, node.children);
      if (inner.length) return [...inner, node];
    }
    return [];
  }

  /** Later ones lie above. */
  openModals(nodes = this.front) {
    return nodes.flatMap((node) => {
      const inner = this.openModals(node.children);
      if (!isModal(node.view)) return inner;
      return node.props.visible === false ? [] : [node, ...inner];
    });
  }

  isMounted(node) {
    return Boolean(this.layout.frame(node.tag));
  }

  /** Calls back for each view with its place in the window, in drawing order; false leaves out what is inside it. */
  walk(call, nodes = this.front) {
    this.arrange();
    const screen = { left: 0, top: 0, right: this.window.width, bottom: this.window.height };
    const whole = { x: 0, y: 0, scaleX: 1, scaleY: 1, opacity: 1, clip: screen };
    // A modal is a window of its own, above all that is there.
    const windows = [];
    const visit = (node, outer) => {
      const frame = this.layout.frame(node.tag);
      if (!frame || node.props.display === 'none') return;
      const { transform, opacity = 1 } = { ...node.props, ...this.animated.styleOf(node.tag) };
      const own = placeIn(frame, transform);
      const [scaleX, scaleY] = [outer.scaleX * own.scaleX, outer.scaleY * own.scaleY];
      const [left, top] = [outer.x + outer.scaleX * own.x, outer.y + outer.scaleY * own.y];
      const [width, height] = [frame.width * scaleX, frame.height * scaleY];
      const place = {
        node,
        x: Math.min(left, left + width),
        y: Math.min(top, top + height),
        width: Math.abs(width),
        height: Math.abs(height),
        scaleX,
        scaleY,
        opacity: outer.opacity * opacity,
        clip: outer.clip,
      };
      if (call(place) === false) return;
      let { clip } = place;
      if (node.props.overflow === 'hidden' || isScroll(node.view)) {
        clip = {
          left: Math.max(place.x, clip.left),
          top: Math.max(place.y, clip.top),
          right: Math.min(place.x + place.width, clip.right),
          bottom: Math.min(place.y + place.height, clip.bottom),
        };
      }
      const { x = 0, y = 0 } = this.scrolls.get(node.tag) ?? {};
      enter(node, { ...place, x: left - x * scaleX, y: top - y * scaleY, clip });
    };
    const enter = (node, place) => {
      const order = [...node.children].sort((a, b) => (a.props.zIndex ?? 0) - (b.props.zIndex ?? 0));
      for (const child of order) {
        if (!isModal(child.view)) visit(child, place);
        else if (child.props.visible !== false) windows.push(child);
      }
    };
    enter({ children: nodes }, whole);
    for (const node of windows) {
      call({ node, ...whole, ...this.layout.frame(node.tag), x: 0, y: 0 });
      enter(node, whole);
    }
  }

  /** Where a view stands in the window. */
  placeAt({ tag }) {
    let found = { x: 0, y: 0, width: 0, height: 0, scaleX: 1, scaleY: 1 };
    this.walk((place) => {
      if (place.node.tag === tag) found = place;
    }, this.all());
    return found;
  }

  rectOf(node) {
    const { x, y, width, height } = this.placeAt(node);
    return [x, y, width, height];
  }

  /** Android's three keys lie above the page, and take the touches there; they stay where the phone has its bottom. */
  isOnKeys(x, y) {
    const { width, height } = this.window;
    const room = width > height ? width - x : height - y;
    return this.isAndroid && room <= this.insets.bottom;
  }

  /** The view that a finger at a point touches. */
  hit(x, y) {
    return this.isOnKeys(x, y) ? undefined : touchTarget(this, x, y);
  }

  /** The views that a finger reaches, each with a point to touch it. */
  *reachable(isWanted) {
    const all = [];
    const add = ({ node, x, y, width, height, clip }) => {
      if (!isWanted(node)) return;
      const [left, right] = [Math.max(x, clip.left), Math.min(x + width, clip.right)];
      const [top, bottom] = [Math.max(y, clip.top), Math.min(y + height, clip.bottom)];
      if (right - left > 3 && bottom - top > 3)
        all.push({ node, x: (left + right) / 2, y: (top + bottom) / 2 });
    };
    this.walk((place) => {
      add(place);
      if (!isParagraph(place.node.view)) return;
      for (const text of this.layout.textPlaces(place.node)) {
        const { node, x, y, width, height } = text;
        if (node !== place.node)
          add({ node, x: place.x + x, y: place.y + y, width, height, clip: place.clip });
      }
    });
    for (const place of all) {
      const hit = this.hit(place.x, place.y);
      if (hit && this.holds(place.node, hit)) yield place;
    }
  }

  /** How React Native asks for places. */
  get dom() {
    const rect = (node) => this.rectOf(node);
    const frame = (node) => this.layout.frame(node.tag) ?? { x: 0, y: 0 };
    this.domModule ??= ignoring({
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
        const { x = 0, y = 0 } = this.scrolls.get(node.tag) ?? {};
        return [x, y];
      },
      getParentNode: (node) => this.around(node)[1]?.handle ?? null,
      getScrollSize: (node) => {
        const { right, bottom } = new Spills(this.layout).ofContent(node);
        return [frame(node).width + right, frame(node).height + bottom].map(Math.round);
      },
      getChildNodes: () => [],
      // How JavaScript animates a view.
      setNativeProps: ({ tag }, props) => {
        const [node, ...outer] = this.around({ tag });
        if (!node) return;
        node.props = { ...node.props, ...props };
        for (const view of [node, ...outer]) this.layout.renew(view);
        this.arrangeSoon();
      },
      isConnected: (node) => this.isMounted(node),
      linkRootNode: () => ({}),
      getTagName: (node) => `RN:${node.view}`,
    });
    return this.domModule;
  }
}
