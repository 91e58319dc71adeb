/** Answers the status of the service's answer and where the file lies now. */
export type Download = (address: string, fileName: string) => Promise<{ status: number; path: string }>;
