// biome-ignore-all lint/suspicious/noArrayIndexKey: columns and furniture have no ids and keep their order
import { Colors } from 'dovra-design';
import { List } from 'dovra-design/core';
import { log, PreDimens } from 'pre_box';
import { useEffect, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { compareStyles } from '../compareStyles';
import { AlbumPicture, CompareFrame, columns, SectionBar } from './parts';
import { Strip } from './Strip';
import type { SoftTable, SolutionHead } from './tables';
import type { ContrastFurniture } from './types';

const { p8, p10, p16, p128, p136, p300 } = PreDimens;

const heightOf = (row: ContrastFurniture[][]) => p300 * Math.max(1, ...row.map((cell) => cell.length));

const Furniture = ({ brand, itemCount, itemSize, imgUrl }: ContrastFurniture) => (
  <View style={[compareStyles.centered, styles.furniture]}>
    <Text numberOfLines={1} style={compareStyles.text}>
      {brand}
    </Text>
    <Text numberOfLines={1} style={[compareStyles.text, compareStyles.grey]}>
      {`${itemCount ?? ''}件 ${itemSize ?? ''}`}
    </Text>
    <AlbumPicture uri={imgUrl} style={styles.picture} />
  </View>
);

const renderSpace = ([name, rows]: [string, Map<string, ContrastFurniture[][]>], position: number) => (
  <>
    <SectionBar title={name} />
    <View style={compareStyles.row}>
      <View>
        {[...rows].map(([classTwoName, row]) => (
          <View
            key={classTwoName}
            style={[
              compareStyles.centered,
              compareStyles.underlined,
              styles.label,
              { height: heightOf(row) },
            ]}
          >
            <Text style={compareStyles.text}>{classTwoName}</Text>
          </View>
        ))}
      </View>
      <Strip number={position + 1}>
        <View>
          {[...rows].map(([classTwoName, row]) => (
            <View
              key={classTwoName}
              style={[compareStyles.row, compareStyles.underlined, styles.line, { height: heightOf(row) }]}
            >
              {row.map((cell, column) => (
                <View key={column} style={[columns.close, !cell.length && compareStyles.centered]}>
                  {cell.length ? (
                    cell.map((furniture, index) => <Furniture key={index} {...furniture} />)
                  ) : (
                    <Text style={compareStyles.text}>-</Text>
                  )}
                </View>
              ))}
            </View>
          ))}
        </View>
      </Strip>
    </View>
  </>
);

interface DnaSoftCompareViewProps {
  titleData: SolutionHead[];
  softCompareList: SoftTable;
}

export function DnaSoftCompareView({ titleData, softCompareList }: DnaSoftCompareViewProps) {
  const spaces = useMemo(() => [...softCompareList], [softCompareList]);
  useEffect(() => log('开始渲染'), []);
  return (
    <CompareFrame titleData={titleData} hasLabels>
      <List
        data={spaces}
        renderRow={renderSpace}
        initialNumToRender={1}
        maxToRenderPerBatch={1}
        windowSize={5}
      />
    </CompareFrame>
  );
}

const styles = StyleSheet.create({
  label: { width: p136, paddingHorizontal: p10, backgroundColor: Colors.LightGrey },
  line: { paddingLeft: p10 },
  furniture: { height: p300, gap: p8 },
  picture: { width: p128, height: p128, marginTop: p16, borderRadius: p8 },
});
