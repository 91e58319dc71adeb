export { default as collected } from './collected.png';
export { default as like } from './like.png';
export { default as phone } from './phone.png';
export { default as unCollected } from './unCollected.png';
export { default as visitNum } from './visitNum.png';
