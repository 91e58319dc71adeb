import { statusBarHeight } from '@kelvra/platform';
import { Picture, Press } from 'dovra-design/core';
import { PreColors, PreStyles } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { ProgramGuide } from '../decorate/types';
import { radius, width } from './guideLook';
import icon_fa_gailian from './images/icon_fa_gailian.png';
import icon_solution_guide_audio_pause from './images/icon_solution_guide_audio_pause.png';
import icon_solution_guide_audio_play from './images/icon_solution_guide_audio_play.png';
import { useDesignerVoice } from './useDesignerVoice';

function VoiceButton({ uri, isShown }: { uri: string; isShown: boolean }) {
  const { isPlay, playAudio } = useDesignerVoice(uri, isShown);
  return (
    <Press onPress={playAudio} style={[PreStyles.rowCenter, styles.voice]}>
      <Image
        source={isPlay ? icon_solution_guide_audio_pause : icon_solution_guide_audio_play}
        style={styles.icon}
      />
      <Text style={styles.voiceText}>
        {isPlay ? '设计师正在为你讲述设计概念' : '点击收听，设计师想对你说'}
      </Text>
    </Press>
  );
}

/** The design concept in three pictures, a text and the designer's voice. */
export function DesignerVoiceComponent({ data, isShown }: { data: ProgramGuide; isShown: boolean }) {
  const picture = (index: number) => ({
    source: { uri: data.prospectPictureList?.[index]?.pictureURL },
    fallback: null,
  });
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.card}>
      <View style={PreStyles.space_between}>
        <View style={styles.left}>
          <Image source={icon_fa_gailian} style={styles.heading} />
          <Picture {...picture(0)} style={[styles.frame, styles.first]} />
        </View>
        <View>
          <Picture {...picture(1)} style={styles.square} />
          <Picture {...picture(2)} style={[styles.frame, styles.third]} />
        </View>
      </View>
      <Text numberOfLines={4} style={styles.idea}>
        {data.designIdea}
      </Text>
      <View style={[PreStyles.center, styles.rest]}>
        {!!data.audioFrequencyUrl && <VoiceButton uri={data.audioFrequencyUrl} isShown={isShown} />}
      </View>
    </ScrollView>
  );
}

const frameWidth = width / 2 - 10;
const orange = PreColors.Orange.orange_2;

const styles = StyleSheet.create({
  page: { backgroundColor: PreColors.white },
  card: { flexGrow: 1, paddingTop: statusBarHeight() + 20, paddingBottom: 48 },
  rest: { flexGrow: 1 },
  left: { justifyContent: 'center' },
  heading: { width: 111, height: 24, marginLeft: 20, marginBottom: 24 },
  frame: { width: frameWidth, height: 1.2 * frameWidth },
  first: { borderTopRightRadius: radius, borderBottomRightRadius: radius },
  third: { marginTop: 20, borderTopLeftRadius: radius, borderBottomLeftRadius: radius },
  square: { width: width / 2 - 30, height: width / 2 - 30, borderRadius: radius },
  idea: {
    minHeight: 82,
    marginTop: 36,
    marginHorizontal: 20,
    fontSize: 14,
    lineHeight: 24,
    color: PreColors.tvGray,
  },
  voice: { height: 30, gap: 6, paddingHorizontal: 16, borderWidth: 1, borderRadius: 15, borderColor: orange },
  icon: { width: 14, height: 14 },
  voiceText: { fontSize: 13, color: orange },
});
