import { createContext, type ReactNode } from 'react';
import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext.js';

/** Of the list that the view stands in. */
export const ListDirection = createContext<'across' | 'down' | null>(null);

/** Lists in here stand alone, even when a row of another list has opened the window around them. */
export const OwnWindow = ({ children }: { children: ReactNode }) => (
  <VirtualizedListContextResetter>
    <ListDirection value={null}>{children}</ListDirection>
  </VirtualizedListContextResetter>
);
