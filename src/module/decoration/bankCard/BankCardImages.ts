export { default as icon_input_clear } from '@/component/form/images/icon_input_clear.png';
export { default as add_bank_background } from './images/add_bank_background.png';
export { default as bank_background } from './images/bank_background.png';
export { default as debit_card_tag } from './images/debit_card_tag.png';
export { default as icon_help } from './images/icon_help.png';
export { default as no_order } from './images/no_order.png';
