export { default as black_open } from './images/black_open.png';
export { default as give_like } from './images/give_like.png';
export { default as quote_button } from './images/quote_button.png';
