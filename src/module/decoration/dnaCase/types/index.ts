export type * from '@/services/house/SpaceOffers';
export type * from './choices';
export type * from './schemes';
