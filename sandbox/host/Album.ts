import type { Album as AlbumDoor, AlbumPicture } from '@kelvra/platform';
import { styles } from '../service/solution/styles';
import type { ServiceLink } from './service';

const drawnSize = { width: 1200, height: 800 };

const rooms = ['living', 'bedroom', 'kitchen'];

/** The address of a picture of a room; each number has one of its own. */
export const drawn = (service: ServiceLink, number: number) =>
  service.picture(
    `room/${styles[number % styles.length].key}-${rooms[number % rooms.length]}?photo=${number}`,
  );

/** The phone's album: drawn pictures to begin with, and what the bundles save, newest first. */
export class Album implements AlbumDoor {
  private pictures: AlbumPicture[] = [];
  private saved = 0;

  constructor(private readonly service: ServiceLink) {}

  fill(count: number) {
    this.pictures = Array.from({ length: count }, (_, index) => {
      const number = count - index;
      return {
        uri: drawn(this.service, number),
        filename: `IMG_${String(number).padStart(4, '0')}.svg`,
        ...drawnSize,
      };
    });
  }

  async read({ first, after }: { first: number; after?: string }) {
    const start = after ? this.pictures.findIndex(({ filename }) => filename === after) + 1 : 0;
    const items = this.pictures.slice(start, start + first);
    return {
      items,
      endCursor: items.at(-1)?.filename,
      hasNext: start + items.length < this.pictures.length,
    };
  }

  async save(uri: string) {
    const picture = new Image();
    picture.src = uri;
    await picture.decode();
    this.saved += 1;
    this.pictures.unshift({
      uri: await keep(uri),
      width: picture.naturalWidth,
      height: picture.naturalHeight,
      filename: `SAVED_${this.saved}.jpg`,
    });
  }
}

/** A blob address ends with the frame that made it; the album holds one of its own. */
async function keep(uri: string) {
  if (!uri.startsWith('blob:')) return uri;
  return URL.createObjectURL(await (await fetch(uri)).blob());
}
