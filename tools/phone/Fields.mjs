import { isScroll } from './Layout.mjs';
import { Lists } from './Lists.mjs';

const KEYBOARD = 300;

/** Native text fields, and the keyboard. */
export class Fields extends Lists {
  focused = undefined;
  hasKeyboard = false;
  typed = 0;

  get keyboardTop() {
    return this.window.height - KEYBOARD;
  }

  showKeyboard(isShown) {
    this.hasKeyboard = isShown;
    const { width, height } = this.window;
    const open = {
      screenX: 0,
      screenY: this.keyboardTop,
      width,
      height: KEYBOARD - (this.isAndroid ? this.insets.bottom : 0),
    };
    const closed = { screenX: 0, screenY: height, width, height: 0 };
    const event = {
      duration: this.isAndroid ? 0 : 250,
      easing: 'keyboard',
      // Android does not tell where the keyboard was (createKeyboardEventPayload in ReactRootView.java).
      ...(!this.isAndroid && { startCoordinates: isShown ? closed : open }),
      endCoordinates: isShown ? open : closed,
    };
    const name = isShown ? 'Show' : 'Hide';
    // All engines of an iPhone hear of it (RCTKeyboardObserver.mm).
    const hearing = this.isAndroid ? [this] : [...this.phone.engines.values()];
    for (const { emit } of hearing) {
      if (!this.isAndroid) emit(`keyboardWill${name}`, event);
      emit(`keyboardDid${name}`, event);
    }
  }

  focus(node) {
    if (!this.isMounted(node)) return;
    if (this.focused && this.focused.tag !== node.tag) this.blur(this.focused);
    if (!this.focused) this.dispatch(node, 'topFocus', { text: node.props.text ?? '' }, 1);
    this.focused = node;
    if (!this.hasKeyboard) this.showKeyboard(true);
    if (!this.isAndroid) this.revealField(node);
  }

  blur(node) {
    if (this.focused?.tag !== node.tag) return;
    this.focused = undefined;
    this.dispatch(node, 'topEndEditing', { text: node.props.text ?? '' }, 1);
    this.dispatch(node, 'topBlur', { text: node.props.text ?? '' }, 1);
    if (this.hasKeyboard) this.showKeyboard(false);
  }

  /** Another page covers this one, or the field is there no more. */
  loseKeyboard() {
    if (this.isAndroid && this.hasKeyboard) this.showKeyboard(false);
    else if (this.focused) this.blur(this.focused);
  }

  /** React Native does nothing for a field that has the focus, and the keyboard stays away (TextInputState.js). */
  checkFocusCall(field) {
    const isFocused = this.focused && field === this.focused.handle?.stateNode?.canonical?.publicInstance;
    if (isFocused && !this.hasKeyboard)
      this.report('focus() does not bring the keyboard back', this.placeOf(this.focused));
  }

  /** What `automaticallyAdjustKeyboardInsets` does (_keyboardWillChangeFrame in RCTScrollViewComponentView.mm). */
  revealField(node) {
    const scroll = this.find(
      ({ view, props, children }) =>
        isScroll(view) && props.automaticallyAdjustKeyboardInsets && this.holds({ children }, node),
    );
    const [, top, , height] = this.rectOf(node);
    const hidden = top + height - this.keyboardTop;
    if (!scroll || hidden <= 0) return;
    const { x = 0, y = 0 } = this.scrolls.get(scroll.tag) ?? {};
    this.scroll(scroll, x, y + hidden, KEYBOARD);
  }

  /** Types letter by letter at once; the field takes no more than `maxLength`, pinyin included. */
  type(node, text) {
    this.typed += 1;
    const typed = text.slice(0, node.props.maxLength);
    this.dispatch(node, 'topChange', { text: typed, eventCount: this.typed }, 1);
  }
}
