import { Colors, Dimens, Image } from 'dovra-design';
import { PreStyles } from 'pre_box';
import { ImageBackground, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { FunNativeUtils, listOf } from '@/services';
import { DecorationHomeImages } from '../../../res/DecorationHomeImages';
import { looks } from '../../components/demandLooks';
import type { AnsweredCase, AnsweredQuestion, RoomDesign } from '../StyleRecord';
import { CASE_ANSWER, constructAnswerDesc } from './olderDemand';

const Question = ({ text }: { text?: string }) => (
  <View style={[looks.row, styles.question]}>
    <View style={styles.dot} />
    <Text style={[looks.heading, looks.fill]}>{text}</Text>
  </View>
);

interface CasePictureProps {
  uri?: string;
  name?: string;
  tag?: string;
  /** Of a picture that is 315 wide. */
  height: number;
  onPress(): void;
}

const CasePicture = ({ uri, name, tag, height, onPress }: CasePictureProps) => (
  <DebouncedTouchable onPress={onPress} style={styles.answer}>
    <Image
      source={{ uri }}
      defaultSource={DecorationHomeImages.default_image}
      style={{ width, height: (width * height) / 315 }}
    />
    <ImageBackground
      source={DecorationHomeImages.style_mask_black}
      resizeMode="stretch"
      style={[looks.row, styles.strip]}
    >
      <Text numberOfLines={1} style={[PreStyles.tvNormalWhite, looks.fill]}>
        {name}
      </Text>
      {tag ? <Text style={styles.tag}>{tag}</Text> : null}
    </ImageBackground>
  </DebouncedTouchable>
);

function showRoom(room: RoomDesign) {
  const picture = {
    imgUrl: room.dnaRoomPicUrl,
    onlyTitle: false,
    roomName: room.dnaRoomUsageDesc,
    roomPraise: room.dnaRoomDesignIdea,
    brandPraise: room.dnaRoomBrandPraise,
  };
  FunNativeUtils.redirectLookBigImg(JSON.stringify({ imgListBeen: [picture], index: 0 }));
}

const ChosenCase = ({ dnaId, dnaName, dnaStyleName, dnaHeadImgUrl, designDnaRoomList }: AnsweredCase) => (
  <>
    <CasePicture
      uri={dnaHeadImgUrl}
      name={dnaName}
      tag={dnaStyleName}
      height={218}
      onPress={() => FunNativeUtils.skipToDnaDetail(dnaId ?? '')}
    />
    {listOf(designDnaRoomList).map((room) => (
      <View key={`${room.dnaRoomUsageDesc}/${room.dnaRoomPicUrl}`}>
        <Question text={`请选择喜欢的  ${room.dnaRoomUsageDesc ?? ''} 设计：`} />
        <CasePicture
          uri={room.dnaRoomPicUrl}
          name={room.dnaName}
          tag={room.dnaStyleStr}
          height={163}
          onPress={() => showRoom(room)}
        />
      </View>
    ))}
  </>
);

export function QuestionView({ questionDetail, anwserList }: AnsweredQuestion) {
  const answers = listOf(anwserList);
  if (!answers.length) return null;
  const [{ anwserType, obj }] = answers;
  return (
    <View>
      <Question text={questionDetail} />
      {anwserType === CASE_ANSWER ? (
        obj && <ChosenCase {...obj} />
      ) : (
        <Text style={[PreStyles.tvGray28, styles.answer]}>{constructAnswerDesc(answers)}</Text>
      )}
    </View>
  );
}

const width = Dimens.fill_width - Dimens.p120;

const styles = StyleSheet.create({
  question: {
    marginTop: Dimens.p44,
    marginBottom: Dimens.p20,
    marginHorizontal: Dimens.p32,
    gap: Dimens.p16,
  },
  dot: { width: Dimens.p12, height: Dimens.p12, borderRadius: Dimens.p6, backgroundColor: Colors.Gold },
  answer: { marginHorizontal: Dimens.p60 },
  strip: { position: 'absolute', bottom: 0, width, height: Dimens.p80, paddingHorizontal: Dimens.p20 },
  tag: {
    paddingHorizontal: Dimens.p12,
    borderRadius: Dimens.p6,
    fontSize: Dimens.p20,
    lineHeight: Dimens.p36,
    color: Colors.White,
    backgroundColor: Colors.Gold,
  },
});
