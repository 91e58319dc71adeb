/** Follows a link of the core operation card; `label` is the text that was pressed. */
export type PushAndAction = (url: string | undefined, label: string | undefined) => void;
