import { store, useStore } from '../../store';
import './customGroundModel';

export const ground = store.dispatch.customGroundModel;

export const useGround = () => useStore((state) => state.customGroundModel);
