import type { Host } from '../Host';

/** The default export of a file in `sections/`. It is rendered again whenever what it reads or loads changes. */
export interface PanelSection<State = unknown, Loaded = unknown> {
  title: string;
  /** Left of the phone is the phone's own state, right of it the world's. */
  column: 'left' | 'right';
  /** Lower comes first. */
  order: number;
  /** Reads JSON-like state of the host. */
  read?(host: Host): State;
  /** Fetches JSON-like state of the service; polled. The first render waits for it. */
  load?(host: Host): Promise<Loaded>;
  /** No rows hide the section. `reload` calls `load` at once. */
  render(props: { host: Host; state: State; loaded: Loaded; reload(): void }): Node[];
}

export const section = <State, Loaded>(definition: PanelSection<State, Loaded>) => definition;
