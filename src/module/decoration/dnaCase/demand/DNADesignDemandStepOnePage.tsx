import { Toast } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreStyles, type ScreenProps } from 'pre_box';
import { ScrollView, Text, View } from 'react-native';
import { CommentField } from '@/component/form/CommentField';
import { BusyOverlay } from '@/component/page/views/BusyOverlay';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { useMount } from '@/component/useMount';
import type { Id } from '@/services';
import { PersonalNeedAction, type SamplesState, type TagsState } from '../actions/PersonalNeedAction';
import { BottomBar } from '../components/BottomBar';
import { PageState } from '../components/PageState';
import { useWizardPage } from '../steps/WizardPage';
import { Chips, Field, SampleGrid } from './fields';

const QUALITIES = ['经济型', '品质型', '豪华型'];
const BUDGETS = ['10万以内', '10-20万', '20-30万', '30-50万', '50万以上'];
const REMARK_LIMIT = 200;

interface FormState extends TagsState, SamplesState {
  userTags: string[];
  styleNames: string[];
  hardQuality?: string;
  budget?: string;
  remark: string;
}

const toggled = (list: string[], value: string) =>
  list.includes(value) ? list.filter((other) => other !== value) : [...list, value];

function missingAnswer({ styleNames, hardQuality, budget }: FormState): string | undefined {
  if (styleNames.length === 0) return '请选择喜欢的风格';
  if (!hardQuality) return '请选择硬装品质';
  return budget ? undefined : '请选择装修预算';
}

export default function DNADesignDemandStepOnePage(props: ScreenProps<{ orderId?: Id }>) {
  const { navigation } = props;
  const orderId = navigation.state.params?.orderId;
  const page = useWizardPage<FormState>(props, { userTags: [], styleNames: [], remark: '' });
  const { tagList, data, userTags, styleNames, hardQuality, budget, remark } = page.state;
  const back = useBack(props);

  const load = async () => {
    await Promise.all([
      PersonalNeedAction.queryPersonalTagList(page),
      PersonalNeedAction.randomQueryDna(page),
    ]);
    if (!page.state.tagList || !page.state.data) page.refs.loading?.stop();
  };
  useMount(load);

  const submit = () => {
    const missing = missingAnswer(page.state);
    if (missing) return void Toast.info(missing);
    const artisticList = styleNames.map((artistic) => ({ artistic }));
    const demand = { orderId, userTags, artisticList, hardQuality, budget, remark: remark.trim() };
    page.scope.write(() => PersonalNeedAction.commitDesignDemand(demand), {
      once: `send wishes ${orderId}`,
      onBusy: (showPreLoading) => page.setState({ showPreLoading }),
      done: '提交成功',
      find: () => PersonalNeedAction.findDesignDemand(orderId),
      onSuccess: () => page.scope.leave(() => navigation.replace('DNADesignPreviewPage', { orderId })),
    });
  };

  return (
    <View style={PreStyles.container}>
      <Title title="个性化设计定制" onLeftClick={back} />
      {tagList && data ? (
        <>
          <ScrollView keyboardShouldPersistTaps="handled">
            <Field title="生活标签">
              <Chips
                labels={tagList.map(({ label }) => label)}
                chosen={userTags}
                onPress={(tag) => page.setState({ userTags: toggled(userTags, tag) })}
              />
            </Field>
            <Field
              title="喜欢的风格"
              right={
                <Press guard={500} hitSlop={12} onPress={() => PersonalNeedAction.randomQueryDna(page)}>
                  <Text style={PreStyles.tvOrange28}>换一批</Text>
                </Press>
              }
            >
              <SampleGrid
                samples={data.slice(0, 4)}
                chosen={styleNames}
                onPress={(name) => page.setState({ styleNames: toggled(styleNames, name) })}
              />
            </Field>
            <Field title="硬装品质">
              <Chips
                role="radio"
                labels={QUALITIES}
                chosen={[hardQuality]}
                onPress={(label) => page.setState({ hardQuality: label })}
              />
            </Field>
            <Field title="装修预算">
              <Chips
                role="radio"
                labels={BUDGETS}
                chosen={[budget]}
                onPress={(label) => page.setState({ budget: label })}
              />
            </Field>
            <Field title="其他需求">
              <CommentField
                placeholder="还有什么想告诉设计师的？"
                value={remark}
                maxLength={REMARK_LIMIT}
                note={`${remark.length}/${REMARK_LIMIT}`}
                onChangeText={(text) => page.setState({ remark: text })}
              />
            </Field>
          </ScrollView>
          <BottomBar text="提交需求" onPress={submit}>
            {styleNames.join(' · ') || '尚未选择风格'}
          </BottomBar>
        </>
      ) : (
        <PageState page={page} onRetry={load} />
      )}
      <BusyOverlay isBusy={page.state.showPreLoading} />
    </View>
  );
}
