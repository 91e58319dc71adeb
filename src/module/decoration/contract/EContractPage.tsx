/*
 * Shows contracts with a title bar, an optional share button and an optional button to agree.
 * `EContractAction` turns the parameters into either a set of contracts, which goes to the pager,
 * or a string, which picks an empty view. The pager reports the name and file of its page back
 * into the state here; these set the title, start the size check for sharing and make the agree
 * button usable.
 */
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { LoadView, useLoad } from '@/component/load';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { AfterSalesImages } from '@/component/res';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import { HomeFrameConst } from '../mainFrame/HomeFrameConst';
import { AgreeButton } from './components/AgreeButton';
import { ContractPager } from './components/ContractPager';
import { type ContractSource, EContractAction, isTrue } from './EContractAction';

export interface EContractParams extends ContractSource {
  /** The title of a single PDF. */
  title?: string;
  needAgree?: boolean | 'true' | 'false';
  agreeBack?(): void;
  /**
   * Going back then returns to the host instead of to the previous page.
   */
  fromNative?: boolean;
  localFrom?: string;
  /** Passed by some pages but unused. */
  hasMenu?: boolean;
  isAgreeRect?: boolean;
}

/** In the host's unit of file sizes. */
const MAX_SHARED_SIZE = 10;

/**
 * Keeps the file that passed the size check rather than a flag. After a switch from file A to B
 * the result is false at once, until B has passed too. A size of 10 passes; 0 or less does not.
 */
function useIsShareable(file?: string): boolean {
  const [shareable, setShareable] = useState<string>();
  useEffect(() => {
    // Drops an answer that arrives after the file has changed or the page has closed.
    let isCurrent = true;
    if (file)
      FunNativeUtils.getFileSize(
        file,
        (size) => isCurrent && size > 0 && size <= MAX_SHARED_SIZE && setShareable(file),
      );
    return () => {
      isCurrent = false;
    };
  }, [file]);
  // The first test matters: with no file both values are undefined and would be equal.
  return file !== undefined && file === shareable;
}

function EContractPage(props: ScreenProps<EContractParams>) {
  const { navigation } = props;
  const params = paramsOf<EContractParams>(props);
  const { orderId, pdfUrl, fromNative, localFrom } = params;
  // An order takes precedence over a PDF, as it does in `loadContracts`. This also decides whether
  // the agree button counts down.
  const isSingle = !orderId && Boolean(pdfUrl);
  const scope = usePageScope();
  const price = useLoad(() => EContractAction.queryOrderInfoByOrderId(orderId), [orderId]);
  // Loads again only for a new order or PDF; a new `contractList` alone does not trigger it.
  const contracts = useLoad(() => EContractAction.loadContracts(params), [orderId, pdfUrl], {
    failure: 'keepLoading',
  });
  const [chosenName, setChosenName] = useState<string>();
  // Undefined until the pager reports a file, which keeps the agree button locked.
  const [filePath, setFilePath] = useState<string>();
  const showRightShare = useIsShareable(filePath);
  // The name from the pager wins, then the title given for a single PDF. An empty name falls
  // through to the next choice.
  const title = chosenName || (isSingle && params.title) || '电子合同';

  const tabBar = localFrom === HomeFrameConst.homepage ? 'before' : undefined;
  const back = useBack({ navigation }, fromNative ? { to: 'host' } : { tabBar, popsTracker: 1 });
  // The caller's callback runs before the page goes back, both inside the `leave` of the page's
  // scope.
  const agree = () =>
    scope.leave(() => {
      callParam(params.agreeBack);
      back();
    });
  // Both loads start again, since the price is shown together with the contracts.
  const retry = () => {
    price.retry();
    contracts.retry();
  };

  return (
    <View style={PreStyles.container}>
      <Title
        title={title}
        onLeftClick={back}
        isRightShow={showRightShare}
        rightShowType="image"
        rightImage={AfterSalesImages.share_icon}
        rightImageStyle={styles.share}
        onRightClick={() => filePath && FunNativeUtils.showShareView(filePath, title)}
      />
      <LoadView {...contracts} retry={retry} pressWhileLoading>
        {(data) =>
          typeof data === 'string' ? (
            <NoContracts {...emptyViews[data]} />
          ) : (
            <ContractPager
              {...data}
              contractAmount={price.data}
              onNameChange={setChosenName}
              onFileChange={setFilePath}
            />
          )
        }
      </LoadView>
      {isTrue(params.needAgree) && (
        <AgreeButton countsDown={isSingle} isReadable={filePath !== undefined} onPress={agree} />
      )}
    </View>
  );
}

/**
 * The keys are the strings that `loadContracts` can return, and the page looks them up directly. A
 * new string there needs an entry here.
 */
const emptyViews = {
  noContract: { picture: AfterSalesImages.icon_empty_order, lines: ['暂未发现与您有关的合同'] },
  notGenerated: {
    picture: AfterSalesImages.e_contract_empty,
    lines: ['电子合同暂未生成', '请以与您签订的纸质合同为准', '谢谢'],
  },
};

/**
 * Each line is its own React key, so the lines of one view must differ.
 */
const NoContracts = ({ picture, lines }: typeof emptyViews.noContract) => (
  <View style={styles.empty}>
    <Image source={picture} resizeMode="contain" style={styles.picture} />
    {lines.map((line) => (
      <Text key={line} style={styles.line}>
        {line}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  share: { width: PreDimens.p40, height: PreDimens.p40 },
  empty: { alignItems: 'center', gap: PreDimens.p12, paddingTop: PreDimens.p220 },
  picture: { width: PreDimens.p300, height: PreDimens.p300, marginBottom: PreDimens.p20 },
  line: { fontSize: PreDimens.p28, color: PreColors.warmGrey },
});

export default Page<ScreenProps<EContractParams>>({
  name: '电子合同',
  // The order may come from the navigation or from the host's screen properties; the navigation
  // wins.
  value: ({ navigation, screenProps }) => ({
    orderId: navigation.state.params?.orderId || screenProps?.orderId || '',
  }),
})(EContractPage);
