import type { PageState } from 'dovra-design';
import { type Id, listOf, payloadOf } from '@/services';
import type { Artwork } from '@/shared/mall/records';
import { createModel } from '@/shell';
import { afterLoading, loading, pageStateOf, whileLoading } from '../common/pageState';
import { MallService } from '../MallService';
import type { Artist } from '../records';
import { addModel, type Dispatch, type RootState } from '../store';

interface ArtistState extends Artist {
  artworks: Artwork[];
  pageIndicator: PageState;
}

const state: ArtistState = { artworks: [], pageIndicator: loading };

export const artist = createModel({
  state,
  reducers: { updateArtistInfo: (_, next: ArtistState) => next },
  effects: (dispatch: Dispatch, getState: () => RootState, requests) => ({
    /** The page state follows the artist alone. Resolves with false when the artist or the works could not be loaded. */
    async loadArtist(artistId?: Id): Promise<boolean> {
      const isNewest = requests.begin();
      const { updateArtistInfo } = dispatch.artist;
      const shown = getState().artist;
      updateArtistInfo({ ...shown, pageIndicator: whileLoading(shown.pageIndicator) });
      const envelope = await MallService.loadArtist({ artistId });
      const info = payloadOf(envelope);
      const works =
        info && payloadOf(await MallService.loadArtworksByFilter({ artistId, pageNo: 1, pageSize: 1000 }));
      if (!isNewest()) return true;
      updateArtistInfo({
        ...(info ?? shown),
        artworks: works ? listOf(works.list) : shown.artworks,
        pageIndicator: afterLoading(shown.pageIndicator, pageStateOf(envelope)),
      });
      return Boolean(works);
    },
  }),
});

declare module '../store' {
  interface Models {
    artist: typeof artist;
  }
}
addModel({ artist });
