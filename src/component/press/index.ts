/** One pressable area under the three names that screens know it by. */
export {
  DebouncedTouchable,
  DebouncedTouchable as GuardedButton,
  DebouncedTouchable as TimedButton,
} from './DebouncedTouchable';
