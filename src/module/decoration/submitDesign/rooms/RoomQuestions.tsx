import { listOf } from '@/services';
import '../models';
import { Press } from 'dovra-design/core';
import { type Navigation, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text } from 'react-native';
import { useStore, useVisitStore } from '../../store';
import { QuestionCode } from '../api/Demand';
import { looks } from '../components/demandLooks';
import { hasCase, type RoomAnswer } from '../models/answers';
import { questionOfRoom } from '../models/thirdComplexStepModel';
import { openRoomAtlas } from '../openAtlas';
import { SubmitDesignImages } from '../SubmitDesignImages';
import { OccupantSection } from './OccupantSection';
import { SceneSection } from './SceneSection';
import { SectionHeading } from './SectionHeading';

interface RoomQuestionsProps {
  navigation: Pick<Navigation, 'navigate'>;
  answer: RoomAnswer;
  onScenesChange(): void;
}

/** All that stands above a room's cases. */
export function RoomQuestions({ navigation, answer, onScenesChange }: RoomQuestionsProps) {
  const model = useStore(({ thirdComplexStepModel }) => thirdComplexStepModel);
  const { allLiveLabel, allUseLabel } = model;
  const { setAnswer } = useVisitStore().dispatch.thirdComplexStepModel;
  const scenes = listOf(allUseLabel.find(({ roomUsageId }) => roomUsageId === answer.usageId)?.labelList);

  const changeScenes = (changed: RoomAnswer) => {
    setAnswer(changed);
    onScenesChange();
  };
  const openChosen = () => {
    const { dna, usageId: roomUsageId, dnaRoomId } = answer;
    openRoomAtlas(navigation, {
      dnaId: dna.dnaId,
      dnaIndex: 0,
      roomUsageId,
      dnaRoomId,
      singleSpaceSelectDnaId: dna.dnaId,
      jumpStyle: 1,
    });
  };

  return (
    <>
      {listOf(questionOfRoom(model)?.questions).map(({ code, questionDetail }) => {
        const key = `${answer.roomId}/${code}`;
        const section = { question: questionDetail, answer };
        if (code === QuestionCode.occupants && allLiveLabel.length) {
          return <OccupantSection key={key} {...section} labels={allLiveLabel} onChange={setAnswer} />;
        }
        if (code === QuestionCode.scenes && scenes.length) {
          return <SceneSection key={key} {...section} labels={scenes} onChange={changeScenes} />;
        }
        return null;
      })}
      <SectionHeading text="选择喜欢的效果图" isAnswered={hasCase(answer)}>
        {hasCase(answer) && (
          <Press onPress={openChosen} style={[looks.row, styles.chosen]}>
            <Text style={looks.note}>你已选择</Text>
            <Text numberOfLines={1} style={[looks.note, looks.amber, styles.name]}>
              {answer.dna.name}
            </Text>
            <Image source={SubmitDesignImages.rightIcon} style={styles.arrow} />
          </Press>
        )}
      </SectionHeading>
    </>
  );
}

const styles = StyleSheet.create({
  chosen: { gap: PreDimens.p8, height: PreDimens.p80 },
  name: { maxWidth: PreDimens.p200, fontWeight: 'bold' },
  arrow: { width: PreDimens.p12, height: PreDimens.p20 },
});
