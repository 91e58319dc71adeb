import step1 from './images/step_1.png';
import active1 from './images/step_1_active.png';
import step2 from './images/step_2.png';
import active2 from './images/step_2_active.png';
import step3 from './images/step_3.png';
import active3 from './images/step_3_active.png';
import step4 from './images/step_4.png';
import active4 from './images/step_4_active.png';
import step5 from './images/step_5.png';
import active5 from './images/step_5_active.png';

/** The icons of the five steps, in their order. */
export const stepPictures = [
  { normal: step1, active: active1 },
  { normal: step2, active: active2 },
  { normal: step3, active: active3 },
  { normal: step4, active: active4 },
  { normal: step5, active: active5 },
];
