/** The building standard that every design includes, room by room. */
const rows: [spaceName: string, ...items: [subjectName: string, material: string][]][] = [
  [
    '客餐厅',
    ['地面和踢脚线', '750×1500柔光砖，同色踢脚线'],
    ['墙面', '环保乳胶漆，三遍涂刷'],
    ['吊顶', '双眼皮石膏板吊顶，预留灯槽'],
  ],
  ['主卧', ['地面和踢脚线', '三层实木复合地板'], ['墙面', '无缝墙布'], ['门窗', '静音木门，窗台石']],
  ['次卧', ['地面和踢脚线', '三层实木复合地板'], ['墙面', '儿童级乳胶漆']],
  [
    '厨房',
    ['地面', '600×600防滑砖'],
    ['墙面', '400×800釉面砖'],
    ['橱柜', '石英石台面，阻尼五金'],
    ['吊顶', '集成铝扣板'],
  ],
  [
    '卫生间',
    ['地面', '300×600防滑砖，两遍防水'],
    ['墙面', '400×800釉面砖'],
    ['洁具', '智能马桶、恒温花洒'],
    ['吊顶', '集成铝扣板，风暖浴霸'],
  ],
  ['阳台', ['地面', '300×300防滑砖'], ['墙面', '外墙漆']],
];

export const hardStandard = rows.map(([spaceName, ...items]) => ({
  spaceName,
  itemList: items.map(([subjectName, material]) => ({ subjectName, material })),
}));
