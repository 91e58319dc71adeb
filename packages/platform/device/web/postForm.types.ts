export interface FormFile {
  uri: string;
  name: string;
  type: string;
}

interface FormRequest {
  headers: Record<string, string>;
  /** Sent in the order of the keys. */
  parts: Record<string, string | number | FormFile>;
  signal?: AbortSignal;
}

/** Posts a multipart form whose files are read from the device. */
export type PostForm = (url: string, request: FormRequest) => Promise<Response>;
