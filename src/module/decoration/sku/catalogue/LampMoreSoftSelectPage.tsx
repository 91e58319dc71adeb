/*
 * Registers the catalogue page in its lamp form for tracking, with a name of its own and the
 * attributes shared with the general page.
 */
import type { ScreenProps } from 'pre_box';
import { Page } from '@/services/tracking';
import { CataloguePage, catalogueAttributes } from './CataloguePage';
import type { MoreSoftSelectParams } from './MoreSoftSelectService';

const LampMoreSoftSelectPage = (props: ScreenProps<MoreSoftSelectParams>) => (
  <CataloguePage {...props} isLamp />
);

export default Page({ name: '灯具选择', value: catalogueAttributes })(LampMoreSoftSelectPage);
