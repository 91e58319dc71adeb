export { PreActionSheet, type PreActionSheetProps } from './PreActionSheet';
export { PreDialog } from './PreDialog';
export { PreModal, type PreModalProps } from './PreModal';
export { PrePopUpWindow, type PrePopUpWindowProps } from './PrePopUpWindow';
export { type Question, QuestionPanel, type QuestionPanelProps } from './QuestionPanel';
