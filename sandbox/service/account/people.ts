export interface User {
  id: number;
  nickName: string;
  /** 0 unknown, 1 man, 2 woman */
  sex: 0 | 1 | 2;
  mobile: string;
  avatar: string;
}

export type PersonName = 'owner' | 'new' | 'partner' | 'family' | 'resident' | 'landlord';
export type People = Record<PersonName, User>;

/**
 * The people of every world: an owner of three houses, a newcomer without any, a customer of a partner shop,
 * the owner's wife, somebody who has long moved in, and a landlord with an order in every state.
 */
export function seedPeople(): People {
  return {
    owner: { id: 1001, nickName: '沈知远', sex: 1, mobile: '13800138001', avatar: 'picture://face/owner' },
    new: { id: 1002, nickName: '小满', sex: 2, mobile: '13800138002', avatar: 'picture://face/new' },
    partner: { id: 1003, nickName: '周敏', sex: 2, mobile: '13800138003', avatar: 'picture://face/partner' },
    family: { id: 1004, nickName: '林晚晴', sex: 2, mobile: '13800138004', avatar: 'picture://face/family' },
    resident: {
      id: 1005,
      nickName: '王静怡',
      sex: 2,
      mobile: '13800138005',
      avatar: 'picture://face/resident',
    },
    landlord: {
      id: 1010,
      nickName: '阿卜杜热西提·买买提',
      sex: 1,
      mobile: '13800138010',
      avatar: 'picture://face/landlord',
    },
  };
}
