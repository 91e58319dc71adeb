import { PreStyles, type ScreenProps } from 'pre_box';
import { ScrollView, Text, View } from 'react-native';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { useMount } from '@/component/useMount';
import type { Id } from '@/services';
import { type DemandState, PersonalNeedAction } from '../actions/PersonalNeedAction';
import { PageState } from '../components/PageState';
import { useWizardPage } from '../steps/WizardPage';
import { Chips, Field } from './fields';

const Answer = ({ title, text }: { title: string; text?: string }) => (
  <Field title={title}>
    <Text style={[PreStyles.tvGray28, PreStyles.lineHeight]}>{text || '未填写'}</Text>
  </Field>
);

export default function DNADesignPreviewPage(props: ScreenProps<{ orderId?: Id }>) {
  const page = useWizardPage<DemandState>(props, { showLoading: true });
  const { showLoading, tagList = [], styleTitle, hardQuality, budget, remark } = page.state;
  const back = useBack(props);
  const load = async () => {
    await PersonalNeedAction.queryDesignDemond(page, props.navigation.state.params?.orderId);
    if (page.state.showLoading) page.refs.loading?.stop();
  };
  useMount(load);

  const tags = tagList.map(({ label }) => label);
  return (
    <View style={PreStyles.container}>
      <Title title="我的个性化定制" onLeftClick={back} />
      {showLoading ? (
        <PageState page={page} onRetry={load} />
      ) : (
        <ScrollView>
          {tags.length > 0 ? (
            <Field title="生活标签">
              <Chips labels={tags} chosen={tags} />
            </Field>
          ) : null}
          <Answer title="喜欢的风格" text={styleTitle} />
          <Answer title="硬装品质" text={hardQuality} />
          <Answer title="装修预算" text={budget} />
          <Answer title="其他需求" text={remark} />
        </ScrollView>
      )}
    </View>
  );
}
