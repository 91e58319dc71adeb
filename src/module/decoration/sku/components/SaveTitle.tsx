import { Title } from '@/component/title';

interface SaveTitleProps {
  title?: string;
  onBack(): void;
  onSave(): void;
  isSaveDisabled?: boolean;
  look?: 'button' | 'text';
}

export const SaveTitle = ({
  title = '',
  onBack,
  onSave,
  isSaveDisabled,
  look = 'button',
}: SaveTitleProps) => (
  <Title
    title={title}
    onLeftClick={onBack}
    isRightShow
    rightShowType={look}
    rightText="保存"
    rightDisabled={isSaveDisabled}
    onRightClick={() => onSave()}
  />
);
