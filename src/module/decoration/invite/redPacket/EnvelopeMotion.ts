import { nativeDriver } from '@kelvra/platform';
import { Animated, Easing } from 'react-native';

const STEP_TIME = 250;
/** Shorter than a coin step, so that the steps overlap into one flipping. */
const COIN_INTERVAL = 400;

function move(value: Animated.Value, toValue: number, onEnd?: () => void) {
  Animated.timing(value, {
    toValue,
    duration: STEP_TIME,
    easing: Easing.linear,
    useNativeDriver: nativeDriver,
  }).start(onEnd);
}

/** The price card and the coin of an opened envelope. All values run from 0 to 1. */
export class EnvelopeMotion {
  /** 1: the card is hidden in the envelope. */
  readonly fadeInTop = new Animated.Value(1);
  /** The coin's rise and size. */
  readonly bigger = new Animated.Value(0);
  /** The coin's turn. */
  readonly transform = new Animated.Value(0);
  private interval?: ReturnType<typeof setInterval>;
  private isSpinning = false;

  /** Hides the card, then flips the coin until `stopCoin`. */
  spinCoin(): void {
    this.isSpinning = true;
    move(this.fadeInTop, 1, () => {
      // A draw may fail before the card is down.
      if (!this.isSpinning || this.interval) return;
      this.coinStep();
      this.interval = setInterval(this.coinStep, COIN_INTERVAL);
    });
  }

  stopCoin(): void {
    this.isSpinning = false;
    clearInterval(this.interval);
    this.interval = undefined;
  }

  raiseCard(onRaised: () => void): void {
    this.stopCoin();
    // The last steps would go on for a second, in front of the amount.
    this.closeCoins();
    move(this.fadeInTop, 0, onRaised);
  }

  private coinStep = () => move(this.bigger, 1, () => move(this.transform, 1, this.closeCoins));

  private closeCoins = () => move(this.bigger, 0, () => move(this.transform, 0));
}
