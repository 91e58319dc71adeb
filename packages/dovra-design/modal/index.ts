export { ActionSheet, type ActionSheetProps } from './ActionSheet';
export { AlertModal, type AlertModalProps } from './AlertModal';
export { Modal } from './Modal';
