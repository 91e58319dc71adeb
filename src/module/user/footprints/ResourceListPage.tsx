/*
 * The list page shared by collections and footprints; the query passed in decides which one it
 * shows. Pages of time groups are loaded one after another, and each group draws its resources as
 * cards. Pressing a card leads to open, which either shows a notice for a resource taken down or
 * tracks the click and goes to the article or design case. A message about changed collections
 * reloads the data.
 */
import { Dimens, FlatList, NavigationBar, PageContainer } from 'dovra-design';
import { Picture, Press } from 'dovra-design/core';
import { addQuery, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AlertModalV2 } from '@/component/dialog/AlertModalV2';
import { flatListProps } from '@/component/list/listProps';
import { usePagedList } from '@/component/list/usePagedList';
import { refreshPages } from '@/component/page/PageScope';
import { paramsOf } from '@/component/page/paramsOf';
import { useBack } from '@/component/useBack';
import { ask, type Call, type Id, listOf, UrlDispatcher } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { routeLink } from '@/services/link/routeLink';
import { EventFunc } from '@/services/tracking';
import { EmptyList, ListFooter, LOADING_MORE } from '../listParts';
import { colors, look } from '../look';
import { clock, empty_footprints } from '../UserImages';
import { type Paging, type Resource, type ResourcePage, ResourceType, type TimeGroup } from './FootprintApi';

export interface ResourceListParams {
  /**
   * Passed along unchanged to the detail page, like customerHouseId.
   */
  orderId?: Id;
  customerHouseId?: Id;
}

interface ResourceListProps extends ScreenProps<ResourceListParams> {
  title: string;
  emptyText: string;
  query: Call<Paging, ResourcePage>;
}

/**
 * The index given to onOpen is the place within this group, so it starts at 0 again in the next
 * one. The key joins type and id, since an article and a case may have the same id.
 */
const Group = ({ group, onOpen }: { group: TimeGroup; onOpen(resource: Resource, index: number): void }) => (
  <View style={styles.group}>
    <View style={[look.row, styles.header]}>
      <Image source={clock} style={styles.clock} />
      <Text style={styles.time}>{group.timeDesc}</Text>
    </View>
    {listOf(group.footMarkResourceList).map((resource, index) => (
      <Press
        key={`${resource.resourceType}-${resource.resourceId}`}
        guard={500}
        style={styles.card}
        pressedStyle={styles.pressed}
        onPress={() => onOpen(resource, index)}
      >
        <Picture source={{ uri: resource.headImage ?? '' }} style={styles.picture} />
        <Text style={[look.title, styles.title]}>{resource.title}</Text>
        <Text numberOfLines={2} style={styles.desc}>
          {resource.desc}
        </Text>
      </Press>
    ))}
  </View>
);

/** Articles and design cases, grouped by time. */
export function ResourceListPage({ title, emptyText, query, ...props }: ResourceListProps) {
  const { orderId, customerHouseId } = paramsOf(props);
  const [showAlertModal, setShowAlertModal] = useState(false);
  const back = useBack(props, { to: 'pop' });
  const list = usePagedList(
    async (pageNo) => {
      // A page holds 20 resources at most by request, but the rows of the list are the time
      // groups. A missing list becomes an empty one.
      const { list, totalPage } = await ask(query, { pageSize: 20, pageNo });
      return { rows: listOf(list), totalPage };
    },
    [],
    { endsBy: 'totalPage' },
  );

  // Removing something from the collection on a detail page would otherwise leave it in this list.
  useMessage('action_collection_changed', () => void refreshPages());

  function open({ resourceId, resourceType, soldOut }: Resource, index: number) {
    // Stops before tracking, so a resource that has been taken down counts as no visit.
    if (soldOut) return setShowAlertModal(true);
    const isArticle = resourceType === ResourceType.ARTICLE;
    // Built from the title, so the tracker and the detail page can tell the two lists apart.
    const openFrom = `${title}列表`;
    EventFunc({ name: isArticle ? '查看文章详情' : '查看DNA详情', id: 'action_browse_detail_enter' })({
      page_name: openFrom,
      resourceId,
    });
    // Spread after the resource's own id in both links, so it must not contain articleId or dnaId.
    const context = { orderId, customerHouseId, index, openFrom };
    if (isArticle)
      UrlDispatcher.push(routeLink('life', 'EssayDetailPage', { articleId: resourceId, ...context }));
    // A resource that is neither an article nor a case opens nothing.
    if (resourceType === ResourceType.CASE)
      UrlDispatcher.push(addQuery('native://decoration/dnaDetail', { dnaId: resourceId, ...context }));
  }

  const hideAlert = () => setShowAlertModal(false);
  // Three outcomes: the loading text while a further page loads, nothing while more pages wait,
  // and the closing line after the last page. An empty list gets no footer at all.
  const footer = list.hasMore ? list.isLoadingMore && LOADING_MORE : '——页面有尽头 服务无止境——';
  // An empty result is passed to the container as a success, so that the list is drawn and shows
  // its own picture and text. Other states go through as they are, with retry on press.
  return (
    <View style={look.page}>
      <NavigationBar title={title} onLeftClick={back} />
      <PageContainer indicator={list.status === 'no_data' ? 'success' : list} onIndicatorPress={list.retry}>
        <FlatList
          {...flatListProps(list)}
          renderRow={(group) => <Group group={group} onOpen={open} />}
          ListEmptyComponent={<EmptyList picture={empty_footprints} text={emptyText} />}
          ListFooterComponent={list.data.length && footer ? <ListFooter text={footer} /> : null}
        />
      </PageContainer>
      <AlertModalV2
        single
        visible={showAlertModal}
        contain="该案例已下架，暂不可查看，请查看其他案例"
        bottom={[{ title: '好的', onPress: hideAlert }]}
        close={hideAlert}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  group: { borderBottomWidth: 10, borderColor: colors.pale },
  header: { gap: 5, marginLeft: 10, marginVertical: 15 },
  clock: { width: 13, height: 13 },
  time: { fontSize: 12, color: colors.grey },
  card: { marginHorizontal: Dimens.p20, marginBottom: Dimens.p30 },
  pressed: { opacity: 0.8 },
  picture: { height: Dimens.p380, borderRadius: Dimens.p12, backgroundColor: colors.pale },
  title: { marginTop: Dimens.p30, fontSize: Dimens.p34, lineHeight: 21 },
  desc: { marginVertical: Dimens.p12, fontSize: Dimens.p28, lineHeight: Dimens.p38, color: colors.grey },
});
