/*
 * Registers the general catalogue page for tracking and adds its title to the tracked properties
 * as `type`, again whenever the title changes, for instance once the conditions have loaded.
 */
import type { ScreenProps } from 'pre_box';
import { Page, type PageTrackerProps } from '@/services/tracking';
import { CataloguePage, catalogueAttributes } from './CataloguePage';
import type { MoreSoftSelectParams } from './MoreSoftSelectService';

const MoreSoftSelectPage = (props: ScreenProps<MoreSoftSelectParams> & PageTrackerProps) => (
  <CataloguePage {...props} onTitle={(type) => props.addTrackerPageProps({ type })} />
);

export default Page({ name: '更多选配', value: catalogueAttributes })(MoreSoftSelectPage);
