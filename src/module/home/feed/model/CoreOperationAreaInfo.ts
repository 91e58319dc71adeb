interface Link {
  icon?: string;
  copywriting?: string;
  openUrl?: string;
}

export interface CornerMarker {
  location: 'leftTop' | 'rightTop' | 'leftBottom' | 'rightBottom';
  copywriting?: string;
  backgroundColor?: string;
  copywritingColor?: string;
}

interface SubItem {
  copywriting?: string;
  buttonCopywriting?: string;
  openUrl?: string;
}

export interface ContentInfo {
  /** 1 picture, 2 text and picture, 3 solution, any other sub-items. */
  contentType?: number;
  title?: string;
  subTitle?: string;
  /** 2 centred, 3 to the right, any other to the left. */
  titleStyle?: number;
  pictureUrl?: string;
  /** These two give the picture's proportions. */
  pictureWidth?: number;
  pictureHeight?: number;
  pictureOpenUrl?: string;
  cornerMarkers?: CornerMarker[];
  subItems?: SubItem[];
  videoInfo?: Link;
}

export interface ActionInfo {
  /** 3 gives the main button more room than the secondary one. */
  actionType?: number;
  buttonCopywriting?: string;
  buttonOpenUrl?: string;
  subButtonCopywriting?: string;
  subButtonOpenUrl?: string;
  /** The tip above the buttons. */
  popuCopywriting?: string;
}

/** The large card of the home feed, as the service describes it. Any part may be missing. */
export interface CoreOperationAreaInfo {
  headInfo?: {
    copywritingLeft?: { leftFirst?: string; leftSecond?: string };
    copywritingMiddle?: Link;
    copywritingRight?: Link;
  };
  contentInfo?: ContentInfo;
  actionInfo?: ActionInfo;
}
