import { parseBody } from 'hono/utils/body';

const MAX_FILE = 20 * 1024 * 1024;
const MAX_FILES = 200;

interface StoredFile {
  type: string;
  bytes: ArrayBuffer;
}

export type UploadResult = { fileId: string } | { error: string };

/** Uploaded files, kept in memory; the oldest make room for new ones. */
export class Uploads {
  private readonly files = new Map<string, StoredFile>();
  private count = 0;

  async receive(request: Request): Promise<UploadResult> {
    if (Number(request.headers.get('content-length')) > MAX_FILE) return { error: '文件过大' };
    const body = await request.arrayBuffer();
    if (body.byteLength > MAX_FILE) return { error: '文件过大' };
    const file = await findFile(body);
    if (!file) return { error: '没有收到文件' };

    const bytes = await file.arrayBuffer();
    const type = typeOf(new Uint8Array(bytes)) ?? (/^(audio|video)\//.test(file.type) ? file.type : UNKNOWN);
    this.count += 1;
    const fileId = `${this.count}.${type === UNKNOWN ? 'bin' : type.replace(/^.*\/|;.*$/g, '')}`;
    this.files.set(fileId, { type, bytes });
    if (this.files.size > MAX_FILES) this.files.delete(this.files.keys().next().value as string);
    return { fileId };
  }

  read(fileId: string) {
    return this.files.get(fileId);
  }
}

/** Clients announce "multipart/form-data" without its boundary, so it is read from the body's first line. */
async function findFile(body: ArrayBuffer): Promise<File | undefined> {
  const firstLine = new TextDecoder('latin1').decode(body.slice(0, 200)).split('\r\n')[0];
  if (!firstLine.startsWith('--')) return undefined;
  const headers = { 'content-type': `multipart/form-data; boundary=${firstLine.slice(2)}` };
  const form = new Request('http://localhost', { method: 'POST', headers, body });
  const { multipartFile } = await parseBody(form).catch(() => ({ multipartFile: undefined }));
  return multipartFile instanceof File ? multipartFile : undefined;
}

const UNKNOWN = 'application/octet-stream';

/** Clients send pictures as plain bytes, yet a picture must come back as one to be shown. */
function typeOf(bytes: Uint8Array) {
  const start = String.fromCharCode(...bytes.slice(0, 12));
  if (start.startsWith('\x89PNG')) return 'image/png';
  if (start.startsWith('\xff\xd8\xff')) return 'image/jpeg';
  if (start.startsWith('GIF8')) return 'image/gif';
  if (start.startsWith('RIFF') && start.endsWith('WEBP')) return 'image/webp';
  return undefined;
}
