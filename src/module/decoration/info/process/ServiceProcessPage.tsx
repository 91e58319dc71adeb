/*
 * Loads the service process and shows it as a header of step icons above a vertical pager.
 * `Process` ties the two together: a press on an icon moves the pager through its ref, and the
 * pager reports the slide in view through `onPage`, which lights the matching icon. The share
 * sheet has to pass `afterLogIn` first.
 */
import type { ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { ask, FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import { InfoPage } from '../InfoPage';
import { InfoService, type ProcessInfo } from '../InfoService';
import { type SharedPage, WECHAT_SHARE } from '../InfoShareSheet';
import { staticPicture } from '../staticPicture';
import { ProcessHeader } from './ProcessHeader';
import { ServiceProcessSlide } from './ServiceProcessSlide';
import { SlidePager } from './SlidePager';

const name = '服务流程';
const comfort = '别人装修跑断腿，选择Tavora，你只需要动动嘴';

/**
 * A friend's chat gets a short title with the slogan as description; for any other target the
 * slogan is the title as well.
 */
const share = (target: number): SharedPage => ({
  page: 'WebserviceProcess',
  title: target === WECHAT_SHARE ? '轻松5步，告别装修麻烦' : comfort,
  desc: comfort,
  url: staticPicture('share_process.png'),
});

/** Sharing this page requires a log-in. */
const afterLogIn = (open: () => void) => FunNativeUtils.fetchTokenEvents((token) => token && open());

/** The cover and a slide for each step; the header's icons lead straight to one. */
function Process({ cover, nodeList }: ProcessInfo) {
  // Without a `nodeList` only the cover remains, and the header shows no icons.
  const steps = nodeList ?? [];
  // Counts slides with the cover as 0, while the header counts steps. Slide 3 is thus step 2, and
  // the cover becomes -1, which matches no icon.
  const [showIndex, setShowIndex] = useState(0);
  const pager = useRef<SlidePager>(null);
  return (
    <View style={{ flex: 1 }}>
      <ProcessHeader
        steps={steps}
        current={showIndex - 1}
        onPress={(step) => pager.current?.setPage(step + 1)}
      />
      <SlidePager ref={pager} onPage={setShowIndex}>
        {[cover, ...steps].map((slide, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the slides never change
          <ServiceProcessSlide key={index} {...slide} isCover={index === 0} />
        ))}
      </SlidePager>
    </View>
  );
}

const ServiceProcessPage = ({ navigation }: ScreenProps) => (
  <InfoPage
    navigation={navigation}
    title={name}
    load={() => ask(InfoService.queryServiceProcess, null)}
    share={share}
    gate={afterLogIn}
  >
    {(info) => <Process {...info} />}
  </InfoPage>
);

export default Page({ name })(ServiceProcessPage);
