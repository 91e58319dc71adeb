export { default as black_browse } from './black_browse.png';
export { default as browse } from './browse.png';
export { default as collected } from './collected.png';
export { default as left } from './left.png';
export { default as share } from './share.png';
export { default as subject_icon } from './subject_icon.png';
export { default as unCollected } from './unCollected.png';
