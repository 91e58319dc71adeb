import { createContext, type ReactNode } from 'react';
import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext.js';

/** The direction of the enclosing list. */
export const ListDirection = createContext<'across' | 'down' | null>(null);

/** Lists in here don't count as nested, even when a row of another list renders the modal around them. */
export const OwnWindow = ({ children }: { children: ReactNode }) => (
  <VirtualizedListContextResetter>
    <ListDirection value={null}>{children}</ListDirection>
  </VirtualizedListContextResetter>
);
