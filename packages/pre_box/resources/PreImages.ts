import { spinnerPicture } from 'dovra-design/core';
import grayBack from './images/grayBackRN.png';

export const PreImages = { grayBack, icon_loading: spinnerPicture };
