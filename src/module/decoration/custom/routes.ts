import type { RouteTable } from '@/shell';

export const routes = {
  CustomGroundPage: { name: '定制铺贴', screen: () => import('./ground/CustomGroundPage') },
  CustomGroundWaveLinePage: { name: '波打线', screen: () => import('./ground/CustomGroundWaveLinePage') },
  CustomGroundDesignPage: { name: '地面设计', screen: () => import('./ground/CustomGroundDesignPage') },
  CustomGroundBigImagePage: { name: '工艺大图', screen: () => import('./ground/CustomGroundBigImagePage') },
  CurtainMaterialsPage: { name: '定制窗帘', screen: () => import('./curtain/CurtainMaterialsPage') },
  CurtainMaterialsSelectPage: {
    name: '窗帘物料',
    screen: () => import('./curtain/CurtainMaterialsSelectPage'),
  },
  CurtainSkuDetailPage: { name: '定制品详情', screen: () => import('./detail/CurtainSkuDetailPage') },
  CustomCeilingPage: { name: '定制吊顶', screen: () => import('./ceiling/CustomCeilingPage') },
  CustomAmbryPage: { name: '定制橱柜', screen: () => import('./cabinet/CustomAmbryPage') },
  CustomAmbryDetailPage: { name: '定制柜详情', screen: () => import('./cabinet/CustomAmbryDetailPage') },
  SoftCustomSelectPage: { name: '定制品选择', screen: () => import('./furniture/SoftCustomSelectPage') },
  CombinationSwitchList: { name: '开关插座', screen: () => import('./switches/CombinationSwitchList') },
  CombinationSwitchDetail: {
    name: '开关插座详情',
    screen: () => import('./switches/CombinationSwitchDetail'),
  },
} satisfies RouteTable<'decoration'>;
