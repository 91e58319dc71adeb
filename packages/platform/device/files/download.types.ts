/** Resolves with the HTTP status and the file's local path. */
export type Download = (address: string, fileName: string) => Promise<{ status: number; path: string }>;
