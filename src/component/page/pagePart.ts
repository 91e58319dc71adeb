import { warn } from 'pre_box';

/** Something that a page shows and loads. */
export interface PagePart {
  /** Resolves with false when it failed. */
  load(): Promise<unknown>;
  /** Another one each time that the newest request has failed, with its `error` if that is known. */
  failure(): object | undefined;
}

/** `request` fails when it resolves with false or rejects. */
export function pagePart(request: () => Promise<unknown>): PagePart {
  let newest: object | undefined;
  let failure: object | undefined;
  return {
    async load() {
      const own: { error?: unknown } = {};
      newest = own;
      failure = undefined;
      const result = await request().catch((error) => {
        warn(error);
        own.error = error;
        return false;
      });
      if (newest === own && result === false) failure = own;
      return result;
    },
    failure: () => failure,
  };
}
