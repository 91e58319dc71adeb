import type { ComponentType } from 'react';
import { OrderService } from '@/component/common/constants/OrderService';
import { ArtCard } from './ArtCard';
import type { CardProps } from './CardFrame';
import { CaseCard } from './CaseCard';
import { KindCard } from './KindCard';
import { SkuCard } from './SkuCard';
import { WholeOrderCard } from './WholeOrderCard';

const { yishupin, doz, wholeOrderAlatin, sku } = OrderService.orderType;

const cards: Partial<Record<number, ComponentType<CardProps>>> = {
  [yishupin]: ArtCard,
  [doz]: ArtCard,
  [wholeOrderAlatin]: WholeOrderCard,
  [sku]: SkuCard,
};

export function OrderCard({ row, actions }: CardProps) {
  if (!row.orderType) return null;
  const Card = cards[row.orderType] ?? (row.solutionDetail ? CaseCard : KindCard);
  return <Card row={row} actions={actions} />;
}
