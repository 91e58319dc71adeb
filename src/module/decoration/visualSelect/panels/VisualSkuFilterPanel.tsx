import { Press } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { type Id, sameId } from '@/services';
import { DecorateFilterConst } from '../../decorate/DecorateConst';
import { type FilterTicks, useVisual, visual } from '../model/visualSelectModel';
import type { VisualState } from '../model/visualState';
import type { FilterNames } from '../types';
import { visualColors } from '../visualConstants';

interface Option {
  id?: Id | null;
  name?: string;
}

interface Section {
  title?: string;
  options: Option[];
  picked: Id[];
  isSingle?: boolean;
  write(ids: Id[]): FilterTicks;
}

const has = (ids: Id[], id?: Id | null) => ids.some((each) => sameId(each, id));

function namesOf(title: string, options: Option[], ids: Id[]): FilterNames {
  const propertyValue = options.filter(({ id }) => has(ids, id)).map(({ name }) => name ?? '');
  return { propertyName: propertyValue.length ? title : '', propertyValue };
}

function hardSections(state: VisualState): Section[] {
  const options = state.hardRelationCategory.map(({ categoryId: id, categoryName: name }) => ({ id, name }));
  const write = (ids: Id[]) => ({
    isSelectedhardRelationCategory: ids,
    categoryValueList: namesOf('分类', options, ids),
  });
  return [{ title: '分类', options, picked: state.isSelectedhardRelationCategory, isSingle: true, write }];
}

function softSections({
  softCondition,
  categoryIdList,
  propertyValueIdList,
  styleId,
}: VisualState): Section[] {
  const categories = (softCondition?.categoryList ?? []).map((each) => ({
    id: each?.categoryId,
    name: each?.categoryName,
  }));
  const styleOptions = DecorateFilterConst.styleList.filter(({ id }) => id !== null);
  const properties = (softCondition?.propertyList ?? []).map((property) => ({
    title: property?.propertyName,
    options: (property?.propertyValueList ?? []).map((each) => ({
      id: each?.propertyValueId,
      name: each?.propertyValue,
    })),
  }));
  const values = properties.flatMap(({ options }) => options);
  return [
    {
      title: '分类',
      options: categories,
      picked: categoryIdList,
      write: (ids) => ({ categoryIdList: ids, categoryValueList: namesOf('分类', categories, ids) }),
    },
    {
      title: '风格',
      options: styleOptions,
      picked: styleId === null ? [] : [styleId],
      isSingle: true,
      write: (ids) => ({ styleId: ids[0] ?? null, styleValue: namesOf('风格', styleOptions, ids) }),
    },
    ...properties.map((property) => ({
      ...property,
      picked: propertyValueIdList,
      write: (ids: Id[]) => ({ propertyValueIdList: ids, propertyValueList: namesOf('属性', values, ids) }),
    })),
  ];
}

function toggle({ picked, isSingle, write }: Section, id?: Id | null): void {
  if (id == null) return;
  const ids = has(picked, id)
    ? picked.filter((each) => !sameId(each, id))
    : [...(isSingle ? [] : picked), id];
  visual.tickFilter(write(ids));
}

export function VisualSkuFilterPanel({ isSoft }: { isSoft: boolean }) {
  const state = useVisual((all) => all);
  const sections = (isSoft ? softSections : hardSections)(state).filter(({ options }) => options.length);
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      {sections.map((section) => (
        <View key={section.title}>
          <Text style={styles.title}>{section.title}</Text>
          <View style={styles.options}>
            {section.options.map(({ id, name }) => (
              <Press
                key={id}
                role="checkbox"
                aria-checked={has(section.picked, id)}
                style={[styles.chip, has(section.picked, id) && styles.picked]}
                onPress={() => toggle(section, id)}
              >
                <Text style={styles.name}>{name}</Text>
              </Press>
            ))}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 10, paddingHorizontal: 13, paddingBottom: 12 },
  title: { marginBottom: 6, fontSize: 12, color: visualColors.lightText },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: {
    minWidth: 56,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 13,
    backgroundColor: PreColors.modal_transparent_4,
  },
  picked: { backgroundColor: visualColors.accent },
  name: { fontSize: 11, color: PreColors.white },
});
