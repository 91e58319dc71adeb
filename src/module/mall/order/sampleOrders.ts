/*
 * Holds the fixed orders and products that the order pages show in place of loaded data. The
 * products are defined once and shared by the orders, so a change to one shows up in several.
 */
import { setting } from '@kelvra/platform';

/**
 * Canceled is 0 and therefore falsy, so compare a status with these values instead of testing its
 * truth.
 */
export const OrderStatus = { canceld: 0, completed: 1 } as const;

export interface SampleProduct {
  id: string;
  name: string;
  description: string;
  quantity: number;
  price: number;
  imgUrl: string;
}

/**
 * Called while the module loads, so the `staticHost` setting has to be available by then.
 */
const picture = (name: string) => `${setting('staticHost')}/common-system/staticImage/mall_${name}.png`;

const [painting, cushion, mug]: SampleProduct[] = [
  {
    id: '1',
    name: '《晨光》油画原作',
    description: '卡纸装裱/原木色',
    quantity: 1,
    price: 1280,
    imgUrl: picture('frame_6101'),
  },
  {
    id: '2',
    name: '《圆舞曲》棉麻艺术抱枕',
    description: '45×45cm/米白',
    quantity: 2,
    price: 128,
    imgUrl: picture('cushion_6108'),
  },
  {
    id: '3',
    name: '《潮生》骨瓷马克杯',
    description: '350ml/米白',
    quantity: 1,
    price: 79,
    imgUrl: picture('mug_6107'),
  },
];

export const sampleOrders = [
  {
    id: '1001',
    category: '艺术品',
    products: [painting, cushion, mug],
    total: 1595,
    status: OrderStatus.completed,
  },
  { id: '1002', category: '艺术品', products: [painting], total: 1280, status: OrderStatus.completed },
  { id: '1003', category: '艺术品', products: [cushion], total: 256, status: OrderStatus.completed },
];

/**
 * The total is 1280 + 2 × 128 + 79 = 1615. Less 20 for points that makes 1595, the figure the list
 * gives for order 1001.
 */
export const sampleOrder = {
  id: '1001',
  banner: picture('banner_6101'),
  orderType: '艺术品',
  receiver: '沈知远',
  phone: '138****8001',
  address: '杭州市云栖澜庭 2-1-1201',
  total: 1615,
  products: [painting, cushion, mug],
  logisticsCosts: 0,
  pointDeduction: 20,
  amountsPayable: 1595,
  paid: 1595,
  createTime: '2024-05-18',
  customer: '杯底印“乔迁之喜”' as string | undefined,
  remark: '请在周末送货',
};
