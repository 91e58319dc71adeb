export interface DownloadedFile {
  /** The HTTP status. */
  status: number;
  path: string;
  remove(): void;
}

export type Download = (address: string, fileName: string) => Promise<DownloadedFile>;
