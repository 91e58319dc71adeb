/*
 * Gathers the solution pictures in one object, where `ic_share` and `normal_ic_share` are the same
 * image.
 */
import default_ic_share from './images/default_share.png';
import normal_ic_share from './images/normal_share.png';
import optional from './images/optional.png';

export const SolutionDetailImages = {
  ic_share: normal_ic_share,
  default_ic_share,
  normal_ic_share,
  optional,
};
