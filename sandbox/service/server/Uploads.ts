import { parseBody } from 'hono/utils/body';

const MAX_FILES = 200;

interface StoredFile {
  type: string;
  bytes: ArrayBuffer;
}

type UploadResult = { fileId: string } | { error: string };

/** Uploaded files, kept in memory; the oldest make room for new ones. */
export class Uploads {
  private readonly files = new Map<string, StoredFile>();
  private count = 0;

  async receive(request: Request): Promise<UploadResult> {
    const file = await findFile(await request.arrayBuffer());
    if (!file) return { error: '没有收到文件' };

    const bytes = await file.arrayBuffer();
    const type = typeOf(new Uint8Array(bytes), file.type);
    this.count += 1;
    const fileId = `${this.count}.${extensions.get(type) ?? 'bin'}`;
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

/** The only types that a file is served as, with their extensions. */
const extensions = new Map(
  Object.entries({
    'image/png': 'png',
    'image/jpeg': 'jpeg',
    'image/gif': 'gif',
    'image/webp': 'webp',
    'application/pdf': 'pdf',
    'audio/webm': 'webm',
    'audio/ogg': 'ogg',
    'audio/mp4': 'm4a',
    'audio/aac': 'aac',
    'audio/amr': 'amr',
    'audio/mpeg': 'mp3',
    'audio/wav': 'wav',
    'video/webm': 'webm',
    'video/mp4': 'mp4',
    'video/quicktime': 'mov',
  }),
);

/** Clients often send plain bytes, so content decides. It can't tell sound from video: there the label counts. */
function typeOf(bytes: Uint8Array, label: string) {
  const start = String.fromCharCode(...bytes.slice(0, 12));
  if (start.startsWith('\x89PNG')) return 'image/png';
  if (start.startsWith('\xff\xd8\xff')) return 'image/jpeg';
  if (start.startsWith('GIF8')) return 'image/gif';
  if (start.startsWith('RIFF') && start.endsWith('WEBP')) return 'image/webp';
  if (start.startsWith('%PDF-')) return 'application/pdf';
  const type = label.split(';')[0].trim();
  if (/^(audio|video)\//.test(type) && extensions.has(type)) return type;
  if (start.startsWith('\x1a\x45\xdf\xa3')) return 'video/webm';
  if (start.startsWith('ftyp', 4)) return 'video/mp4';
  return UNKNOWN;
}
