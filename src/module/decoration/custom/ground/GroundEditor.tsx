import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { PavedFloor } from '../../decorate/types';
import { SaveTitle } from '../../sku/components/SaveTitle';
import { skuStyles } from '../../sku/components/skuStyles';
import type { FloorSku } from '../types';
import { SavePrompt, useEditor } from '../useEditor';
import { CustomGroundCraftDiagram } from './CustomGroundCraftDiagram';
import { isUnsaved } from './floorChoice';
import { GroundLoading } from './GroundLoading';
import { useGround } from './useGround';

interface GroundEditorProps {
  navigation: Parameters<typeof useEditor>[0];
  title: string;
  pick: FloorSku | null;
  /** The floor as the page got it; left out where only the pick can be lost. */
  opened?: PavedFloor | null;
  isLoading: boolean;
  onRetry(): void;
  onSave(): void;
  children: ReactNode;
}

/** The frame of the floor page and of the wave-line page. */
export function GroundEditor({
  navigation,
  title,
  pick,
  opened,
  isLoading,
  onRetry,
  onSave,
  children,
}: GroundEditorProps) {
  const { floorPavePasteDto } = useGround().previousPageParams;
  const editor = useEditor(navigation, { isChanged: isUnsaved(pick, floorPavePasteDto, opened) });
  return (
    <View style={skuStyles.page}>
      <SaveTitle title={title} onBack={editor.askToLeave} onSave={onSave} />
      {isLoading ? <GroundLoading onRetry={onRetry} /> : children}
      <SavePrompt editor={editor} onSave={onSave} type="view" closable maskClosable={false} />
      <CustomGroundCraftDiagram />
    </View>
  );
}
