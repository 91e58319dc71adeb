/** The folder in which the user finds downloaded files. */
export interface Downloads {
  /** `onProgress` gets 0 to 1, as far as the server tells the length. Resolves with the path to show. */
  save(
    address: string,
    fileName: string,
    headers: Record<string, string>,
    onProgress: (share: number) => void,
  ): Promise<string>;
}
