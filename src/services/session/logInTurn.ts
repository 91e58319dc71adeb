import { isSessionRefused } from './baseRequest';

/** How often the person has touched a page or opened one. Each time may lead to the log-in once. */
let acts = 1;
/** The newest of these acts; 0 for what loads by itself without a session, as nobody has asked for that. */
let act = acts;
/** How many there had been when the newest log-in opened. */
let answered = 0;
/** When the host last opened a page of the bundle, or told of a payment. */
let hostActTime = 0;

/** Milliseconds in which a host that says "appear" may mean the page that it has just opened. */
const appearTime = 1000;

const isAppearing = () => Date.now() - hostActTime <= appearTime;

export function noteAct(): void {
  acts += 1;
  act = acts;
}

/** As `noteAct`, for what the person has done on a page of the host. */
export function noteHostAct(): void {
  hostActTime = Date.now();
  noteAct();
}

/** What loads from now on loads by itself: the person has gone back to a page, or the network has come back. */
export function noteReturn(): void {
  if (isSessionRefused() && !isAppearing()) act = 0;
}

/**
 * A bundle was covered, maybe by the log-in, and is seen again. On Android the responses to what it had asked for have
 * waited until now, and the home behind it may still wait for some.
 */
export function noteReappearance(): void {
  if (!isAppearing()) noteLogIn();
}

/** What loads next was asked for by nobody. */
export function noteOwnLoad(): void {
  act = 0;
}

/** What a request belongs to that begins now. */
export const currentAct = (): number => act;

export function noteLogIn(): void {
  answered = acts;
}

/** Whether the refusal of what belongs to this act opens the log-in. */
export function takesLogIn(of: number): boolean {
  if (of <= answered) return false;
  noteLogIn();
  return true;
}
