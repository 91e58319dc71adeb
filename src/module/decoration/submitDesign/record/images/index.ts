export { default as arrow } from './arrow.png';
export { default as dianhua_small } from './dianhua_small.png';
