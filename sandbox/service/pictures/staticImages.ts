/*
 * Turns a fixed picture's file name into a drawn poster. The table is split once, when the module
 * loads, into rows of words; a request then finds the row whose name begins the file name and
 * passes its size, scene and captions to the poster drawing. A file name that no row begins gives
 * undefined.
 */
import { poster } from './posters';

/** The fixed pictures of the pages about building quality: file names, width and height, scene, words. */
const table = `
progress_step_one 750 1136 site-design 第一步·设计交底 设计师、工长与您现场确认每一处细节
progress_step_two 750 1136 site-schedule 第二步·开工准备 成品保护、材料进场、工期公示
progress_step_three 750 1136 site-building 第三步·水电改造 横平竖直，全程拍照留底
progress_step_four 750 1072 modern-bath 第四步·防水施工 两遍涂刷，48小时闭水试验
progress_step_five 750 1136 nordic-kitchen 第五步·瓷砖铺贴 对缝整齐，空鼓率低于3%
progress_step_six 750 1136 japanese-study 第六步·木作安装 工厂预制，现场拼装
progress_step_seven 750 1136 cream-bedroom 第七步·墙面涂饰 三遍批刮，环保乳胶漆
progress_step_eight_new 750 1136 site-check 第八步·竣工验收 逐项检查，满意才算交付
quality_partner 750 600 site-contract 严选合作方 资质、口碑、现场逐项审核
quality_brand 750 768 luxury-living 品牌联盟 主材与软装均来自优质品牌
quality_service_one 400 400 site-design
quality_service_two 400 400 site-building
quality_service_three 400 400 site-furniture
quality_service_four 400 400 site-check
icon_program_confirmation 750 750 site-design 方案确认 交房前100天自动启动
icon_project_start 750 516 site-schedule 开工计划
icon_construction_program 750 834 site-building 施工计划 每个阶段的进场时间都能查看
icon_safeguard_legal_rights 750 476 site-contract 平台维权
icon_security_payments 750 524 site-paid 亿元保障金
icon_after_sale 750 818 site-check 极速售后 24小时内解决
icon_cover 670 444 site-building
icon_loan_support_1 312 220 site-paid
icon_loan_support_2 312 220 site-contract
icon_loan_support_3 312 220 site-key
icon_loan_support_4 312 220 cream-living
jia 320 440 nordic-living
baojie 312 220 modern-kitchen
banner1 750 500 community-7
banner2 750 500 japanese-living
banner3 750 500 cream-dining
banner5 750 500 luxury-bedroom
activi 314 220 retro-living
newlife 750 500 community-3
yourjoin1 670 480 site-building
yourjoin2 750 686 site-check 打分由您决策
yourjoin 312 220 american-living
`;

/**
 * Fields are parted by single spaces, so a caption can't contain one: a seventh word would be
 * dropped. Rows without captions leave title and text undefined.
 */
const rows = table
  .trim()
  .split('\n')
  .map((row) => row.split(' '));

/** Numbered pictures of one row show the same kind of scene, each from its own side. */
export function staticImage(file: string): string | undefined {
  // The first match wins, so yourjoin1 and yourjoin2 must stand above yourjoin, which begins both
  // names.
  const row = rows.find(([name]) => file.startsWith(name));
  if (!row) return undefined;
  const [name, width, height, scene, title, text] = row;
  // An exact name takes the plain scene; a longer one adds what is left, so banner12 gives
  // community-7-2.
  const view = file === name ? scene : `${scene}-${file.slice(name.length)}`;
  return poster({ width: Number(width), height: Number(height) }, view, title, text);
}
