import { Icon } from 'dovra-design';
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { ImageView } from '@/component/basic/ImageView';
import { MainButton } from '@/component/form/buttons';
import { hairline, texts } from '@/component/form/looks';
import { useLoad } from '@/component/load';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title/Title';
import { useBack } from '@/component/useBack';
import { ask } from '@/services';
import { Page } from '@/services/tracking';
import { staticPicture } from '../../info/staticPicture';
import { HomeDesignImages } from '../../res/HomeDesignImages';
import type { LoanParams } from '../LoanParams';
import { LoanService } from '../LoanService';
import { AboutLoanSteps, LoanFaqData } from './loanTexts';
import { Question } from './Question';

const stepPictures = [
  HomeDesignImages.have,
  HomeDesignImages.apply,
  HomeDesignImages.handle,
  HomeDesignImages.audit,
];

const LeadIn = ({ lead, text }: { lead?: string; text?: string }) =>
  lead ? (
    <Text style={texts.note}>
      <Text style={texts.accent}>{lead}</Text>
      {text}
    </Text>
  ) : null;

const Steps = () =>
  AboutLoanSteps.map((step, index) => (
    <View key={step.title} style={[styles.step, index < AboutLoanSteps.length - 1 && hairline]}>
      <Image
        source={stepPictures[index] ?? HomeDesignImages.booked}
        resizeMode="contain"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text style={[texts.body, texts.bold]}>{step.title}</Text>
        <Text style={texts.note}>{step.content}</Text>
        <LeadIn lead={step.contentSecondOrange} text={step.contentSecondDefault} />
        <LeadIn lead={step.contentThirdOrange} text={step.contentThirdDefault} />
      </View>
    </View>
  ));

function AboutLoanPage(props: ScreenProps<LoanParams>) {
  const { navigation } = props;
  const { orderId, adviserMobileNum, fromNative, fromHome, localFrom } = paramsOf<LoanParams>(props);
  const isFromHome = localFrom === 'HomePage';
  const scope = usePageScope();
  const scroll = useRef<ScrollView>(null);
  const [selectProId, setSelectProId] = useState(-1);
  const { data: permission } = useLoad(async () =>
    orderId ? ask(LoanService.queryLoanPermissionInfo, { orderId }) : null,
  );

  const back = useBack({ navigation }, { to: 'pop', tabBar: isFromHome ? 'after' : undefined });

  function toggle(index: number) {
    setSelectProId(index === selectProId ? -1 : index);
    if (index === LoanFaqData.length - 1) scope.after(20, () => scroll.current?.scrollToEnd());
  }
  const open = (): void =>
    navigation.navigate(permission?.loanCount ? 'LoanListPage' : 'LoanDetailPage', {
      orderId,
      adviserMobileNum,
      fromNative,
      fromPage: 'AboutLoanPage',
      localFrom: 'AboutLoanPage',
      fromHome: String(fromHome) === 'true' || isFromHome,
    });

  return (
    <View style={PreStyles.container}>
      <Title title="申请装修贷款" onLeftClick={back} noLine style={styles.bar} />
      <ScrollView ref={scroll} bounces={false} contentContainerStyle={styles.body}>
        <ImageView uri={staticPicture('apply_loan.png')} style={styles.banner} />
        <Text style={styles.section}>如何办理Solvi贷？</Text>
        <Steps />
        <Text style={styles.section}>常见问题</Text>
        {LoanFaqData.map(({ id, ...question }, index) => (
          <Question
            key={id}
            {...question}
            isOpen={index === selectProId}
            arrow={<Icon name={index === selectProId ? 'close' : 'open'} color={PreColors.gray_three} />}
            guard={500}
            onPress={() => toggle(index)}
          />
        ))}
      </ScrollView>
      {permission?.loanAble ? (
        <MainButton
          isBar
          text={permission.loanCount ? '我的Solvi贷' : '知道了，去申请'}
          guard={500}
          onPress={open}
        />
      ) : null}
    </View>
  );
}

const { fill_width, p10, p26, p30, p36, p40, p80, p100, p280 } = PreDimens;

const styles = StyleSheet.create({
  bar: { backgroundColor: PreColors.Grey.grey_16 },
  body: { paddingBottom: p100 },
  banner: { width: fill_width, height: p280 },
  section: { margin: p40, marginBottom: p10, fontSize: p36, fontWeight: 'bold', color: PreColors.tvBlack },
  step: { flexDirection: 'row', gap: p30, marginHorizontal: p40, paddingVertical: p26 },
  picture: { width: p80, height: p80 },
  texts: { flex: 1 },
});

export default Page({ name: 'Solvi贷-宣传' })(AboutLoanPage);
