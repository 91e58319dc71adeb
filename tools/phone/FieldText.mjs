/**
 * What a native field holds. JavaScript hears of it later, and may then set another text (RCTTextInputComponentView.mm,
 * ReactEditText.kt).
 */
export class FieldText {
  /** How often the person has changed it; JavaScript says up to which change it has heard. */
  changes = 0;
  /** The letters that a keyboard may still turn into Chinese: from, to. */
  composed = undefined;
  /** How JavaScript has ended the composing. */
  interruptions = [];

  constructor(text, isAndroid) {
    this.isAndroid = isAndroid;
    this.text = text;
    /** What React has committed last. */
    this.committed = text;
    this.moveCaret(text.length);
  }

  moveCaret(place) {
    this.selected = [place, place];
    this.composed = undefined;
  }

  selectAll() {
    this.moveCaret(0);
    this.selected = [0, this.text.length];
  }

  /** In the place of what is being composed, or else selected. Returns whether there was room for all letters. */
  insert(letters, maxLength = Infinity, isComposed = false) {
    const { text } = this;
    const [start, end] = this.composed ?? this.selected;
    const room = Math.max(0, maxLength - text.length + end - start);
    // Half an emoji is none (textInputShouldChangeText in RCTTextInputComponentView.mm, and Android's LengthFilter).
    const taken = letters.slice(0, room).replace(/[\uD800-\uDBFF]$/, '');
    this.text = text.slice(0, start) + taken + text.slice(end);
    this.moveCaret(start + taken.length);
    if (isComposed) this.composed = [start, start + taken.length];
    // Android doesn't tell of a text that is the same as before (ReactTextInputTextWatcher.kt).
    this.isChanged = !this.isAndroid || this.text !== text;
    this.changes += Number(this.isChanged);
    return taken === letters;
  }

  /** Whether JavaScript has not heard of all changes. */
  isLate(heard) {
    return this.isAndroid ? heard < this.changes : heard !== this.changes;
  }

  /** JavaScript sets it. Returns whether that ends the composing of letters. */
  set(text, heard) {
    if (this.isLate(heard) || text === this.text) return false;
    const hasEnded = Boolean(this.composed);
    const behindCaret = this.text.length - this.selected[0];
    this.text = text;
    this.moveCaret(Math.max(0, text.length - behindCaret));
    return hasEnded;
  }
}
