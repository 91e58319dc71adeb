import { type ReactNode, useRef } from 'react';
import { ScrollView } from 'react-native';
import type { RatioPicture } from './InfoService';
import { ProportionImage } from './ProportionImage';

interface InfoScrollProps {
  children: ReactNode;
  /** Ends the page; a press on it leads back to the top. */
  last?: RatioPicture | null;
}

export function InfoScroll({ children, last }: InfoScrollProps) {
  const scroll = useRef<ScrollView>(null);
  return (
    <ScrollView ref={scroll} style={{ flex: 1, backgroundColor: '#F5F5F5' }}>
      {children}
      <ProportionImage {...last} onClick={() => scroll.current?.scrollTo({ y: 0, animated: true })} />
    </ScrollView>
  );
}
