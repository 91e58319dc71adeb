/** What is done on the site, one line for three days, as "text|crafts that the photos show". A list for each node. */
export const diary = [
  `
全屋弹好水平线，设计师与工长核对了每一处点位|wall-1 power-1
入户门、窗框与公共区域已做好保护，拆旧垃圾清运完毕|floor-1 wall-2`,
  `
客餐厅开槽放线，强弱电间距30厘米|power-1 power-2
卧室与书房开槽完成，槽内清灰|power-1
厨房冷热水管走顶，按左热右冷排好|water-1 water-2
卫生间给水管安装完成，预留马桶与浴室柜接口|water-2 water-3
全屋穿线，每个回路挂好标签|power-2 power-3
网线、电视线测通，弱电箱到位|power-3
水路打压30分钟，压力没有下降|water-3 water-1
绝缘测试合格，配电箱接线完成|power-3 power-2
线槽封补，墙角和管根抹成圆弧|proof-1
厨卫第一遍防水涂刷完成|proof-1 proof-2
第二遍防水完成，开始闭水|proof-2
闭水48小时无渗漏，楼下邻居一起确认|proof-2 proof-3`,
  `
瓦工、木工进场，材料按房间码放|tile-1 ceiling-1
客厅吊顶弹线，吊杆间距不超过90厘米|ceiling-1
客厅轻钢龙骨安装完成，复核水平|ceiling-1 ceiling-2
餐厅与过道龙骨安装，预留灯位和检修口|ceiling-2 ceiling-1
石膏板封板，转角整板裁切防开裂|ceiling-2
厨卫墙面拉毛，地面找坡|wall-1 tile-1
客厅地面找平，误差在3毫米以内|wall-1 floor-1
按排版图试铺，整砖对门、碎砖靠墙|tile-2
厨房墙砖铺贴过半，缝隙2毫米|tile-2 tile-3
厨房墙砖完成，逐块敲检空鼓|tile-3 tile-1
卫生间墙砖铺贴，花洒区做好倒角|tile-2 tile-3
卫生间地砖完成，试水能流向地漏|tile-1
阳台地砖铺贴，坡度朝外|tile-1 tile-2
瓷砖美缝，踢脚线位置清理干净|tile-3
窗台石与过门石安装完成，等待瓦木验收|tile-1 floor-1`,
  `
墙面挂网批第一遍腻子|wall-2 wall-1
第二遍腻子完成，侧光检查平整度|wall-1 wall-2
全屋打磨除尘，刷底漆|wall-2
面漆第一遍，颜色与色卡一致|wall-2
面漆第二遍完成，开窗通风|wall-2 wall-1
木地板铺装，四周留8毫米伸缩缝|floor-1 floor-2
室内门与踢脚线安装完成|floor-2
灯具、洁具与橱柜安装，逐一通水通电|power-3 water-1
全屋保洁完成，等待竣工验收|floor-2 wall-2`,
].map((lines) =>
  lines
    .trim()
    .split('\n')
    .map((line) => {
      // Every line needs its "|": without one, crafts would be undefined and the split below would
      // throw while the module loads. "wall-1 power-1" becomes two picture names.
      const [description, crafts] = line.split('|');
      return { description, crafts: crafts.split(' ') };
    }),
);

/**
 * The lists are sized for this number. The second node lasts from day 6 to day 41 of the plan, so
 * its last day is 34 days in, and 34 / 3 rounds down to 11, the last of its twelve lines.
 */
export const DAYS_A_LINE = 3;
