/** The people whom the service knows from the start, and "none" for nobody. */
export const people: Record<string, string> = {
  owner: '沈知远 · 三套房的业主',
  new: '小满 · 刚注册',
  partner: '周敏 · 合作门店客户',
  family: '林晚晴 · 业主的家人',
  resident: '王静怡 · 已入住的业主',
  landlord: '阿卜杜热西提·买买提 · 各阶段订单都有的房东',
};
