import { Dimens } from 'dovra-design';
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import * as QuizImages from '../QuizImages';

export const brown = '#6B4226';

interface QuizBackdropProps {
  /** Bold lines above the content. */
  lines?: string[];
  children: ReactNode;
}

export const QuizBackdrop = ({ lines, children }: QuizBackdropProps) => (
  <View style={styles.fill}>
    <Image source={QuizImages.gray_bg} style={styles.picture} />
    <ScrollView contentContainerStyle={styles.column}>
      {lines?.map((line) => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
      {children}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: Dimens.p80 },
  line: { fontSize: Dimens.p40, lineHeight: Dimens.p64, fontWeight: 'bold', color: brown },
});
