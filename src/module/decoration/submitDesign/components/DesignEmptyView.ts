import { designEmptyView } from '@/shared/designEmpty/designEmptyView';
import { HomeDesignImages } from '../../res/HomeDesignImages';

export const DesignEmptyView = designEmptyView(HomeDesignImages);
