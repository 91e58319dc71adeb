import { textStore } from '@kelvra/platform';
import { Dimens } from 'dovra-design';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CacheStorage } from '@/component/common/storage/CacheStorage';
import { ImNotify } from '@/services/chat';
import { feedColors } from '../feedColors';
import { ChoiceModal } from './ChoiceModal';
import { ServiceUpgradeGuide } from './ServiceUpgradeGuide';

const guideKey = 'com.kelvra.cs.guide.cache.key2';
const declinedKey = 'saveCancelNotificationRight';

const benefits = ['最新的装修优惠信息', '及时的新家装修动态', '实时的客服聊天信息'];

/** A user who has declined once is never asked again. */
async function shouldAskForNotices(): Promise<boolean> {
  const hasDeclined = await textStore.getItem(declinedKey);
  const enabled = await ImNotify.areNotificationsEnabled();
  return !hasDeclined && enabled?.value === false;
}

/** One prompt for each start of the home: the guide to the customer service once, then the one for push notices. */
export function PushNoticePrompt() {
  const [prompt, setPrompt] = useState<'guide' | 'notices'>();

  const checkNotices = () =>
    shouldAskForNotices().then(
      (isDue) => setPrompt(isDue ? 'notices' : undefined),
      () => setPrompt(undefined),
    );
  // biome-ignore lint/correctness/useExhaustiveDependencies: decided once
  useEffect(() => {
    CacheStorage.get(guideKey).then((isSeen) => {
      if (isSeen === null) setPrompt('guide');
      else checkNotices();
    });
  }, []);

  if (prompt === 'guide') {
    const close = () => {
      CacheStorage.save(guideKey, true, null);
      setPrompt(undefined);
      checkNotices();
    };
    return <ServiceUpgradeGuide callback={close} />;
  }
  if (prompt !== 'notices') return null;
  return (
    <ChoiceModal
      showTitle
      titleText="开启推送通知"
      leftText="先不开"
      rightText="开启"
      leftCallback={() => void textStore.setItem(declinedKey, 'saveCancelNotification')}
      rightCallback={() => void ImNotify.openNotification()}
    >
      <View style={styles.body}>
        <Text style={styles.text}>开启推送通知后你将获得</Text>
        {benefits.map((benefit) => (
          <View key={benefit} style={styles.benefit}>
            <View style={styles.dot} />
            <Text style={styles.text}>{benefit}</Text>
          </View>
        ))}
      </View>
    </ChoiceModal>
  );
}

const styles = StyleSheet.create({
  body: { alignSelf: 'stretch', paddingHorizontal: Dimens.p80 },
  text: { fontSize: Dimens.p28, lineHeight: Dimens.p44, color: feedColors.dark },
  benefit: { flexDirection: 'row', alignItems: 'center', marginTop: Dimens.p12 },
  dot: {
    width: Dimens.p12,
    height: Dimens.p12,
    marginRight: Dimens.p20,
    borderRadius: Dimens.p6,
    backgroundColor: feedColors.orange,
  },
});
