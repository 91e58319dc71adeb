/*
 * Fits the floor-plan web page into a page's column: the layout and rooms become the JSON message
 * the plan is told, and a tapped room's id goes straight to `click`. Without a theme, 1 is sent.
 */
import { PreDimens } from 'pre_box';
import type { HouseLayout } from '../api/DemandHouse';
import { HouseLayoutWebView } from './HouseLayoutWebView';
import { type PlanRoom, type PlanTheme, planParam } from './planParam';

interface HouseLayoutViewProps {
  layout: HouseLayout;
  rooms: readonly PlanRoom[];
  theme?: PlanTheme;
  click?(roomId: string): void;
}

const size = { width: PreDimens.fill_width - PreDimens.p80, height: PreDimens.p560 };

export const HouseLayoutView = ({ layout, rooms, theme = 1, click }: HouseLayoutViewProps) => (
  <HouseLayoutWebView
    url={layout.roomLayOut?.layOutUrl}
    jsonParam={planParam(layout, rooms, theme)}
    messageCallback={click}
    WebStyle={size}
  />
);
