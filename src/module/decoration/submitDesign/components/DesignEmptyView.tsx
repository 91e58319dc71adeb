import { EmptyView, type EmptyViewProps } from '@/shared/designEmpty/EmptyView';
import { HomeDesignImages } from '../../res/HomeDesignImages';

interface DesignEmptyViewProps extends Omit<EmptyViewProps, 'image' | 'buttonWidth'> {
  imageType?: keyof typeof HomeDesignImages | null;
}

export const DesignEmptyView = ({ imageType, ...props }: DesignEmptyViewProps) => (
  <EmptyView {...props} image={imageType ? HomeDesignImages[imageType] : undefined} />
);
