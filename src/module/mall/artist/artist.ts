import type { PageState } from 'dovra-design';
import { type Id, listOf, payloadOf } from '@/services';
import type { Artwork } from '@/shared/mall/records';
import { createModel } from '@/shell';
import { loading, pageStateOf } from '../common/pageState';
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
    /** The page state follows the artist: a failed request for the works only leaves their list empty. */
    async loadArtist(artistId?: Id): Promise<void> {
      const isNewest = requests.begin();
      const envelope = await MallService.loadArtist({ artistId });
      const info = payloadOf(envelope);
      const works =
        info && payloadOf(await MallService.loadArtworksByFilter({ artistId, pageNo: 1, pageSize: 1000 }));
      if (!isNewest() || (!info && getState().artist.artistId)) return;
      dispatch.artist.updateArtistInfo({
        ...info,
        artworks: listOf(works?.list),
        pageIndicator: pageStateOf(envelope),
      });
    },
  }),
});

declare module '../store' {
  interface Models {
    artist: typeof artist;
  }
}
addModel({ artist });
