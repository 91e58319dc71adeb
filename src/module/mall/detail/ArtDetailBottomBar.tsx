import { ActionButton } from '../common/ActionBar';
import { type ArtRecord, OFF_SALE } from '../records';
import { DetailBottomBar } from './parts';

interface ArtDetailBottomBarProps {
  record: ArtRecord;
  showModal(): void;
  onCustomize(): void;
}

export function ArtDetailBottomBar({ record, showModal, onCustomize }: ArtDetailBottomBarProps) {
  const isSoldOut = record.inventoryCount === 0;
  return (
    <DetailBottomBar>
      {record.onlineStatus === OFF_SALE ? (
        <ActionButton label="已下架" look="grey" />
      ) : (
        <>
          <ActionButton
            label="直接购买原作"
            note={isSoldOut ? '(原作已售罄)' : `${record.minWorksPrice ?? ''}元`}
            look={isSoldOut ? 'grey' : 'main'}
            onPress={showModal}
          />
          {record.skuCount ? (
            <ActionButton
              label="用于艺术定制"
              note={`${record.minPrice ?? ''}元`}
              look="second"
              onPress={onCustomize}
            />
          ) : null}
        </>
      )}
    </DetailBottomBar>
  );
}
