import { setting } from '@kelvra/platform';
import { Dimens, NavigationBar } from 'dovra-design';
import { Press } from 'dovra-design/core';
import type { ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { ShareUtils } from '@/component/common/utils/ShareUtils';
import { paramsOf } from '@/component/page/paramsOf';
import { ShareActionSheet } from '@/component/sheet/ShareActionSheet';
import { ApiConfigs, FunNativeUtils, listOf } from '@/services';
import { Page } from '@/services/tracking';
import { look } from '../look';
import type { InvitationResult } from './FamilyApi';
import { info, success } from './FamilyImages';
import { mobileWithSpace } from './invitationRules';
import { clicksOf, Footer, Question, Sentence, WideButton } from './parts';

const track = clicksOf('1000032');

function FamilyInvitationSuccessPage(props: ScreenProps<{ familyList?: InvitationResult[] }>) {
  const { familyList } = paramsOf(props);
  const [refused, setRefused] = useState<InvitationResult>();
  const sheet = useRef<ShareActionSheet>(null);

  function share(target: number) {
    const content = {
      title: '邀请你加入家庭',
      desc: '挑选方案、修改设计、查看装修进度，全家一起见证家的诞生',
      url: `${setting('staticHost')}/1/appImage/family_feed_img.png`,
    };
    // The page expects the parameter, but whoever got the token would hold the account.
    const link = `${ApiConfigs.activityHostWeb}/#/WebInvitationSuccessPage?accessToken=`;
    ShareUtils.share(target, link, content, (isShared) => isShared && sheet.current?.close());
  }

  function inform() {
    track('通知家人', 'action_user_inform_family');
    sheet.current?.open();
  }

  function goHome() {
    track('返回首页', 'action_user_family_pop_root');
    FunNativeUtils.switchHomeTab(0);
  }

  return (
    <View style={look.page}>
      <NavigationBar title="邀请成功" isLeftShow={false} />
      <View style={styles.content}>
        <Image source={success} style={styles.picture} />
        <Text style={look.title}>已成功邀请家人</Text>
        <Text style={[look.note, styles.explanation]}>
          家人现在登录「Kelvra生活」APP，即可参与装修过程，挑选方案、修改设计、查看装修进度，全家一起见证家的诞生！
        </Text>
        <ScrollView style={styles.results}>
          {listOf(familyList).map((result) => (
            <View key={result.mobile} style={[look.row, styles.result]}>
              <Text style={[look.text, styles.name, !result.joinResult && look.red]}>{result.tagName}</Text>
              <Text style={[look.text, !result.joinResult && look.red]}>
                {mobileWithSpace(result.mobile)}
              </Text>
              {!result.joinResult && (
                <Press aria-label="未加入的原因" hitSlop={10} onPress={() => setRefused(result)}>
                  <Image source={info} style={styles.info} />
                </Press>
              )}
            </View>
          ))}
        </ScrollView>
      </View>
      <Footer>
        <WideButton text="通知家人" onPress={inform} />
        <WideButton text="返回首页" isOutlined onPress={goHome} />
      </Footer>
      <Question visible={!!refused} onConfirm={() => setRefused(undefined)}>
        <Sentence>
          邀请<Text style={look.orange}>{refused?.mobile}</Text>TA已加入其它家庭，请检查手机号之后重新邀请
        </Sentence>
      </Question>
      <ShareActionSheet ref={sheet} single actionButton={({ id }) => share(id)} />
    </View>
  );
}

export default Page({ name: '邀请结果' })(FamilyInvitationSuccessPage);

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', gap: Dimens.p28, paddingTop: Dimens.p100 },
  picture: { width: Dimens.p144, height: Dimens.p144 },
  explanation: { marginHorizontal: Dimens.p80, lineHeight: Dimens.p40, textAlign: 'center' },
  results: { alignSelf: 'stretch', flexGrow: 0, maxHeight: Dimens.p300 },
  result: { gap: Dimens.p28, paddingVertical: Dimens.p12 },
  name: { width: Dimens.p290, textAlign: 'right' },
  info: { width: Dimens.p28, height: Dimens.p28 },
});
