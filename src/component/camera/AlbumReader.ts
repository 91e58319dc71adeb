import { type AlbumPicture, album } from '@kelvra/platform';
import { log } from 'pre_box';

const pageSize = 500;

/** Reads the phone's album page by page, one page at a time. */
export class AlbumReader {
  private pictures: AlbumPicture[] = [];
  private after?: string;
  private hasMore = true;
  private isReading = false;
  /** The album has changed since the present reading began. */
  private isOutdated = false;
  private awaitsPhoto = false;

  /** `onRead` gets all pictures so far, newest first, and which of them is the photo just taken. */
  constructor(private readonly onRead: (pictures: AlbumPicture[], photo?: AlbumPicture) => void) {}

  async readMore(): Promise<void> {
    if (this.isReading || !this.hasMore) return;
    this.isReading = true;
    try {
      const { items, endCursor, hasNext } = await album.read({ first: pageSize, after: this.after });
      if (!this.isOutdated) {
        this.pictures = this.after ? [...this.pictures, ...items] : items;
        this.hasMore = hasNext;
        if (items.length) this.after = endCursor;
        this.onRead(this.pictures, this.awaitsPhoto ? items[0] : undefined);
        if (items.length) this.awaitsPhoto = false;
      }
    } catch (error) {
      log('The album was not read:', error);
    }
    this.isReading = false;
    if (this.isOutdated) await this.restart();
  }

  /** Starts over. A photo taken just before is then the newest picture. */
  restart(hasNewPhoto = false): Promise<void> {
    this.awaitsPhoto ||= hasNewPhoto;
    this.after = undefined;
    this.hasMore = true;
    this.isOutdated = this.isReading;
    return this.readMore();
  }
}
