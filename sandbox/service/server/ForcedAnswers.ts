export interface ForcedAnswer {
  /** The request's path behind the world's API address, as the log shows it; "*" for any. */
  path: string;
  /** The whole envelope, sent as JSON. */
  answer?: unknown;
  status?: number;
  text?: string;
  /** The connection breaks instead of responding. A long `delay` leaves the request open. */
  noAnswer?: boolean;
  /** Milliseconds. On its own it only delays the real response. */
  delay?: number;
  /** The service first does what it was asked, as when its response is lost or late. */
  afterWork?: boolean;
  /** How many requests it is for; one when absent. */
  times?: number;
}

/** Responses that tests force on the next requests. */
export class ForcedAnswers {
  private waiting: (ForcedAnswer & { times: number })[] = [];

  add(answer: ForcedAnswer) {
    this.waiting.push({ ...answer, times: answer.times ?? 1 });
  }

  clear() {
    this.waiting = [];
  }

  take(path: string): ForcedAnswer | undefined {
    const next = this.waiting.find((answer) => answer.path === path || answer.path === '*');
    if (!next) return undefined;
    next.times -= 1;
    if (next.times <= 0) this.waiting = this.waiting.filter((answer) => answer !== next);
    return next;
  }
}
