import { PageContainer, Toast, ViewPager } from 'dovra-design';
import { PreColors, PreDimens, PreImage, PreStyles, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { PictureGrid } from '@/component/browse/PictureGrid';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { DebouncedTouchable } from '@/component/press';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { EventFunc, Page } from '@/services/tracking';
import { staticPicture } from '../../info/staticPicture';
import type { BroadcastDay } from '../DeliveryService';
import { WorkersTable } from './WorkersTable';

export interface UserBroadcastDetailParams {
  /** Newest first. */
  detailArr?: BroadcastDay[];
  detailArrIndex?: number;
}

const LOADING_TIME = 800;
const pageName = '施工播报详情页';
const trackSwitch = EventFunc({ name: '切换播报日期', id: 'action_decoration_switch_broadcast_date' });
const earlier = { offset: 1, name: '前一天', atEnd: '没有上一天了' };
const later = { offset: -1, name: '后一天', atEnd: '没有下一天了' };

function UserBroadcastDetailPage(props: ScreenProps<UserBroadcastDetailParams>) {
  const { navigation } = props;
  const { detailArr, detailArrIndex } = paramsOf<UserBroadcastDetailParams>(props);
  const days = Array.isArray(detailArr) ? detailArr : [];
  const [position, setPosition] = useState(Number(detailArrIndex) || 0);
  const [showLoading, setShowLoading] = useState(true);
  const scope = usePageScope();
  useEffect(() => scope.after(LOADING_TIME, () => setShowLoading(false)), [scope]);
  const back = useBack({ navigation }, { to: 'pop' });

  const switchDay = ({ offset, name, atEnd }: typeof earlier) => {
    if (!days[position + offset]) return Toast.info(atEnd);
    setPosition(position + offset);
    trackSwitch({ page_title: pageName, sel_value: name });
  };
  const browse = (showBigImgurls: string[], topNumIndex: number, description = '') =>
    navigation.navigate('LargePicBrowsePage', { showBigImgurls, topNumIndex, description });
  const day: BroadcastDay = days[position] ?? {};
  const captured = day.capturingImageList ?? [];

  return (
    <View style={PreStyles.container}>
      <Title
        title={day.workDate || '施工播报详情'}
        onLeftClick={back}
        isTitleShowLeftIcon={!showLoading}
        titleLeftIcon={{ uri: staticPicture('broadcast_day_before.png') }}
        titleLeftIconLabel={earlier.name}
        titleLeftIconPress={() => switchDay(earlier)}
        isTitleShowRightIcon={!showLoading}
        titleRightIcon={{ uri: staticPicture('broadcast_day_after.png') }}
        titleRightIconLabel={later.name}
        titleRightIconPress={() => switchDay(later)}
      />
      <PageContainer indicator={showLoading ? 'loading' : null}>
        <ScrollView>
          <Carousel pictures={captured} onPress={(index) => browse(captured, index)} />
          {day.confusion ? (
            <Text style={styles.heading}>
              整洁度: <Text style={styles.tidiness}>{day.confusion}</Text>
            </Text>
          ) : null}
          {day.workNumber && day.workTime ? <WorkersTable {...day} /> : null}
          {day.recordVoList?.length ? <Text style={styles.heading}>现场情况</Text> : null}
          {day.recordVoList?.map(({ description, picUrlList }, index) =>
            picUrlList?.length ? (
              // biome-ignore lint/suspicious/noArrayIndexKey: records have no ids, and a day may repeat one
              <View key={index} style={styles.record}>
                {description ? (
                  <Text numberOfLines={5} style={styles.description}>
                    {description}
                  </Text>
                ) : null}
                <PictureGrid
                  pictures={picUrlList}
                  side={Math.floor((PreDimens.fill_width - 50) / 3)}
                  gap={10}
                  onPress={(index) => browse(picUrlList, index, description ?? '')}
                />
              </View>
            ) : null,
          )}
        </ScrollView>
      </PageContainer>
    </View>
  );
}

/** Keeps its position from day to day, as far as the day has pictures. */
function Carousel({ pictures, onPress }: { pictures: string[]; onPress(index: number): void }) {
  const [index, setIndex] = useState(0);
  if (!pictures.length) return null;
  return (
    <View>
      <ViewPager
        dataSource={pictures}
        initialPage={index}
        onPageSelected={setIndex}
        style={styles.slide}
        renderItem={({ item, index }) => (
          <DebouncedTouchable aria-label={`工地抓拍${index + 1}`} onPress={() => onPress(index)}>
            <PreImage uri={item} style={styles.slide} />
          </DebouncedTouchable>
        )}
      />
      <Text style={styles.badge}>{`${Math.min(index + 1, pictures.length)}/${pictures.length}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { width: PreDimens.fill_width, height: 210 },
  badge: {
    position: 'absolute',
    right: 15,
    bottom: 10,
    paddingHorizontal: PreDimens.p18,
    paddingVertical: PreDimens.p4,
    borderRadius: PreDimens.p20,
    overflow: 'hidden',
    fontSize: PreDimens.p24,
    color: PreColors.white,
    backgroundColor: PreColors.modal_transparent,
  },
  heading: {
    paddingHorizontal: 15,
    paddingVertical: PreDimens.p24,
    fontWeight: 'bold',
    fontSize: PreDimens.p30,
    color: PreColors.tvBlack4,
  },
  tidiness: { fontSize: PreDimens.p40, color: PreColors.Orange.orange_4 },
  record: {
    gap: PreDimens.p16,
    marginHorizontal: 15,
    paddingVertical: PreDimens.p24,
    borderTopWidth: PreDimens.PIXEL,
    borderColor: PreColors.line,
  },
  description: { lineHeight: PreDimens.p42, fontSize: PreDimens.p28, color: PreColors.tvBlack4 },
});

export default Page({ name: pageName })(UserBroadcastDetailPage);
