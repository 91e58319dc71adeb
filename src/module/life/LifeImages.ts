import close from './images/close.png';
import collect from './images/collect.png';
import collected from './images/collected.png';
import comment_empty from './images/comment_empty.png';
import default_ic_share from './images/default_ic_share.png';
import edit from './images/edit.png';
import grade_diamonds from './images/grade_diamonds.png';
import grade_gold from './images/grade_gold.png';
import grade_normal from './images/grade_normal.png';
import grade_platinum from './images/grade_platinum.png';
import ic_share from './images/ic_share.png';
import ornament from './images/ornament.png';
import page_view from './images/page_view.png';
import pause from './images/pause.png';
import play from './images/play.png';
import result_girls from './images/result_girls.png';

export const LifeImages = {
  default_ic_share,
  ic_share,
  collect,
  collected,
  play,
  pause,
  close,
  edit,
  page_view,
  ornament,
  comment_empty,
  result_girls,
  grade_normal,
  grade_gold,
  grade_platinum,
  grade_diamonds,
};
