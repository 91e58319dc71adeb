import { focusInPlace } from '@kelvra/platform';
import { useRef } from 'react';
import { TextInput } from 'react-native';
import { placeholderColor } from '../../components/fieldStyles';
import * as HouseImages from '../../HouseImages';
import { FieldRow, fieldStyles } from './FieldRow';

interface NameRowProps {
  value: string;
  onChange: (text: string) => void;
}

export function NameRow({ value, onChange }: NameRowProps) {
  const input = useRef<TextInput>(null);
  return (
    <FieldRow icon={HouseImages.icon_user} label="姓名" onPress={() => focusInPlace(input.current)}>
      <TextInput
        ref={input}
        aria-label="姓名"
        value={value}
        maxLength={20}
        placeholder="请输入您的姓名"
        placeholderTextColor={placeholderColor}
        onChangeText={onChange}
        style={fieldStyles.value}
      />
    </FieldRow>
  );
}
