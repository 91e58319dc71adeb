import { type Id, sameId } from '@/services';
import { spaceKey } from '../../decorate/draft/spaces';
import { currentSpace, type VisualState, without } from './visualState';

export const getViewId = (state: VisualState, roomId?: Id) =>
  state.dualSightImageMap.get(String(roomId))?.currentVisualAngle;

export const getCurrentViewPic = (state: VisualState, roomId?: Id) =>
  state.dualSightImageMap
    .get(String(roomId))
    ?.imageListInfo.find(({ viewId }) => sameId(viewId, getViewId(state, roomId)));

export const pictureReducers = {
  replaceSpaceImg: (state: VisualState, { roomId, uri }: { roomId?: Id; uri: string }): VisualState => ({
    ...state,
    spaceHeadImage: new Map(state.spaceHeadImage).set(String(roomId), uri),
    spaceDesignList: state.spaceDesignList.map((space) =>
      sameId(space.spaceDesignId, roomId) ? { ...space, actualImage: uri } : space,
    ),
  }),

  /** Records a rendered picture for its angle. */
  changeCurrentImageMap(
    state: VisualState,
    { roomId, viewId, uri }: { roomId?: Id; viewId?: Id; uri: string },
  ): VisualState {
    const angles = state.dualSightImageMap.get(String(roomId));
    if (!angles) return state;
    const imageListInfo = angles.imageListInfo.map((picture) =>
      sameId(picture.viewId, viewId) ? { ...picture, pictureUrl: uri, isStale: false } : picture,
    );
    return {
      ...state,
      dualSightImageMap: new Map(state.dualSightImageMap).set(String(roomId), { ...angles, imageListInfo }),
    };
  },

  changeAngle(state: VisualState, viewId: Id | undefined): VisualState {
    const key = spaceKey(currentSpace(state) ?? {});
    const angles = state.dualSightImageMap.get(key);
    if (!angles?.currentVisualAngle) return state;
    return {
      ...state,
      dualSightImageMap: new Map(state.dualSightImageMap).set(key, { ...angles, currentVisualAngle: viewId }),
    };
  },

  clearGreenPoint: (state: VisualState, roomId: Id | undefined): VisualState => ({
    ...state,
    spaceStatusMapUseTab: without(state.spaceStatusMapUseTab, String(roomId)),
  }),
};

/** After an edit, no picture of the room shows what is chosen. */
export function withStalePictures(state: VisualState, key: string): VisualState['dualSightImageMap'] {
  const angles = state.dualSightImageMap.get(key);
  if (!angles) return state.dualSightImageMap;
  const imageListInfo = angles.imageListInfo.map((picture) => ({ ...picture, isStale: true }));
  return new Map(state.dualSightImageMap).set(key, { ...angles, imageListInfo });
}
