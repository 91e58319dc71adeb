import { FieldText } from './FieldText.mjs';
import { isInput } from './Layout.mjs';
import { Lists } from './Lists.mjs';

const KEYBOARD = 300;

/** Native text fields, and the keyboard. */
export class Fields extends Lists {
  focused = undefined;
  hasKeyboard = false;
  /** By tag. */
  texts = new Map();

  arrange() {
    super.arrange();
    this.forgetFocus();
  }

  welcome(node) {
    const isNew = super.welcome(node);
    if (!isInput(node.view)) return isNew;
    this.follow(node);
    if (isNew && this.propsOf(node).autoFocus) this.later(() => this.focus(node));
    return isNew;
  }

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

  /** The keyboard lies above the page. */
  hit(x, y) {
    return this.hasKeyboard && y >= this.keyboardTop ? undefined : super.hit(x, y);
  }

  focus(node) {
    // Also one that has only just been committed (Android tries again then, see MountItemDispatcher.kt).
    this.arrange();
    if (!this.isMounted(node)) return;
    // The keyboard stays for the next field.
    if (this.focused && this.focused.tag !== node.tag) this.endEditing(this.focused);
    if (!this.focused) this.dispatch(node, 'topFocus', { text: this.written(node).text }, 1);
    this.focused = node;
    if (!this.hasKeyboard) this.showKeyboard(true);
  }

  blur(node) {
    if (this.focused?.tag !== node.tag) return;
    this.endEditing(node);
    if (this.hasKeyboard) this.showKeyboard(false);
  }

  endEditing(node) {
    const written = this.written(node);
    this.focused = undefined;
    written.composed = undefined;
    this.dispatch(node, 'topEndEditing', { text: written.text }, 1);
    this.dispatch(node, 'topBlur', { text: written.text }, 1);
  }

  /** Another page covers this one, or the field is there no more. */
  loseKeyboard() {
    if (this.isAndroid && this.hasKeyboard) this.showKeyboard(false);
    else if (this.focused) this.blur(this.focused);
  }

  /** React Native does nothing for a field that has the focus, and the keyboard stays away (TextInputState.js). */
  checkFocusCall(isIgnored) {
    if (isIgnored && this.focused && !this.hasKeyboard)
      this.report('focus() does not bring the keyboard back', this.placeOf(this.focused));
  }

  /** What a field holds, whatever JavaScript makes of it. */
  written({ tag, props }) {
    if (!this.texts.has(tag)) this.texts.set(tag, new FieldText(props.text ?? '', this.isAndroid));
    return this.texts.get(tag);
  }

  /** Writes the text in one go, instead of what is there. */
  type(node, text) {
    this.written(node).selectAll();
    this.insert(node, text);
  }

  /** Returns whether the field has room for all letters. */
  insert(node, letters, isComposed) {
    const written = this.written(node);
    const hasRoom = written.insert(letters, node.props.maxLength, isComposed);
    const [start, end] = written.selected;
    const event = { text: written.text, eventCount: written.changes, selection: { start, end } };
    if (written.isChanged) this.dispatch(node, 'topChange', event, 1);
    return hasRoom;
  }

  /** Types pinyin letter by letter, and then chooses what it stands for. */
  async compose(node, pinyin, chosen) {
    const written = this.written(node);
    const length = written.text.length - (written.selected[1] - written.selected[0]);
    for (let count = 1; count <= pinyin.length; count += 1) {
      const hasRoom = this.insert(node, pinyin.slice(0, count), true);
      // Android's keyboards keep the letters to themselves (textInputShouldChangeText in RCTTextInputComponentView.mm).
      if (!hasRoom && !this.isAndroid && length + chosen.length <= node.props.maxLength)
        this.report(`no room for the pinyin of "${chosen}"`, this.placeOf(node));
      await this.phone.rest(500);
    }
    this.insert(node, chosen);
    await this.phone.rest();
    // A field may take no Chinese at all.
    const isForChinese = written.text.includes(chosen);
    for (const fault of written.interruptions.splice(0))
      if (isForChinese) this.report(fault, this.placeOf(node));
  }

  setText(node, text, heard) {
    const written = this.written(node);
    const before = written.text;
    if (written.set(text, heard))
      written.interruptions.push(`"${text}" is set over "${before}" while letters are being composed`);
  }

  setTextAndSelection(node, heard, text, start, end) {
    this.arrange();
    const written = this.written(node);
    if (typeof text === 'string') this.setText(node, text, heard);
    if (start >= 0 && !written.isLate(heard)) written.selected = [start, Math.max(start, end)];
  }

  /** A new text from React is set when the views are mounted (AndroidTextInputShadowNode.cpp). */
  follow(node) {
    const written = this.written(node);
    const { text = '', mostRecentEventCount = 0 } = node.props;
    const waits = this.isAndroid && mostRecentEventCount < written.changes;
    if (waits || text === written.committed) return;
    written.committed = text;
    this.setText(node, text, mostRecentEventCount);
  }

  /** React Native sends no blur for a field that it unmounts. Android's keyboard stays open then. */
  forgetFocus() {
    if (!this.focused || this.isMounted(this.focused)) return;
    this.focused = undefined;
    if (!this.isAndroid && this.hasKeyboard) this.showKeyboard(false);
  }
}
