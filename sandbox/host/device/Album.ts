import type { AlbumPicture, Album as PlatformAlbum } from '@kelvra/platform';
import { styles } from '../../service/solution/styles';
import type { ServiceLink } from '../service';
import { type Photo, takePhoto } from './photo';

const rooms = ['living', 'bedroom', 'kitchen'];

/** The URL of one of the service's room pictures, which repeat after a while. */
export const drawn = (service: ServiceLink, number: number) =>
  service.picture(`room/${styles[number % styles.length].key}-${rooms[number % rooms.length]}`);

/** Making a photo takes a moment, so they are small, and a large album repeats them. */
const DISTINCT_PHOTOS = 12;
const roomPhotos = new Map<string, Promise<Photo>>();

function roomPhoto(address: string) {
  const photo = roomPhotos.get(address) ?? takePhoto(address, 0.5);
  roomPhotos.set(address, photo);
  photo.catch(() => roomPhotos.delete(address));
  return photo;
}

interface Entry {
  filename: string;
  picture(): Promise<AlbumPicture>;
}

/** Each entry gets a blob address of its own when it is first read, like a file on a phone. */
function entry(filename: string, load: () => Promise<Photo>): Entry {
  let picture: AlbumPicture | undefined;
  return {
    filename,
    async picture() {
      const { file, width, height } = await load();
      picture ??= { uri: URL.createObjectURL(file), width, height, filename };
      return picture;
    },
  };
}

/** The phone's album: photos of rooms to begin with, and what the bundles save, newest first. */
export class Album implements PlatformAlbum {
  private entries: Entry[] = [];
  private saved = 0;

  constructor(private readonly service: ServiceLink) {}

  fill(count: number) {
    this.entries = Array.from({ length: count }, (_, index) => {
      const number = count - index;
      return entry(`IMG_${String(number).padStart(4, '0')}.jpg`, () =>
        roomPhoto(drawn(this.service, number % DISTINCT_PHOTOS)),
      );
    });
  }

  async read({ first, after }: { first: number; after?: string }) {
    const start = after ? this.entries.findIndex(({ filename }) => filename === after) + 1 : 0;
    const entries = this.entries.slice(start, start + first);
    const hasNext = start + entries.length < this.entries.length;
    const items = await Promise.all(entries.map(({ picture }) => picture()));
    return { items, endCursor: items.at(-1)?.filename, hasNext };
  }

  async save(uri: string) {
    const photo = await takePhoto(uri);
    this.saved += 1;
    const extension = photo.file.type === 'image/png' ? 'png' : 'jpg';
    this.entries.unshift(entry(`SAVED_${this.saved}.${extension}`, async () => photo));
  }
}
