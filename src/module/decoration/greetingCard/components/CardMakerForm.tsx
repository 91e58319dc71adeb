/*
 * Collects a blessing and a signature for one painting and has a card made from them. Both fields
 * share one text state and one render function, told apart by their key in `fields`. Done checks
 * the texts and passes them to the service action, which gets a setter for the progress dialog and
 * the callback for the finished card. The texts stay in state, so a failed attempt can be repeated
 * without typing again.
 */
import { isComposing } from '@kelvra/platform';
import { FootBar, Picture } from 'dovra-design/core';
import { PreColors, PreDialog, PreDimens, PreTextInput, PreToast, preDismissKeyboard } from 'pre_box';
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { usePageScope } from '@/component/page';
import type { Id } from '@/services';
import { ActivityAction } from '../../activity/ActivityAction';
import type { WrittenCard } from '../../activity/ActivityService';
import { CardStyles } from '../CardStyles';
import { DoneButton } from './CardButton';

interface CardMakerFormProps {
  imageUrl?: string;
  picId?: Id;
  /** Only the web build passes one; in the app the base request carries the user's. */
  mobileNum?: string;
  onMakingCallBack(card: WrittenCard): void;
}

/**
 * The keys are also those of `texts`, so a new field needs an entry in both. Each `atLimit` spells
 * out its `maxLength`; change the two together.
 */
const fields = {
  blessingWords: { placeholder: '请输入您想说的话', maxLength: 28, atLimit: '字数不能多于28个字哦' },
  signature: { placeholder: '请输入您的署名', maxLength: 8, atLimit: '署名不能多于8个字哦' },
};

export function CardMakerForm({ imageUrl, picId, mobileNum, onMakingCallBack }: CardMakerFormProps) {
  const scope = usePageScope();
  const toast = useRef<PreToast>(null);
  const [texts, setTexts] = useState({ blessingWords: '', signature: '' });
  const [isMaking, setIsMaking] = useState(false);

  // Checks in the order of the fields and stops at the first empty one, so one toast shows at a
  // time and no request is sent.
  function make() {
    const { blessingWords, signature } = texts;
    if (!blessingWords) return toast.current?.show('请输入祝福语');
    if (!signature) return toast.current?.show('请输入署名');
    preDismissKeyboard();
    // The action gets only the page's scope and a loading setter, which opens and closes the
    // dialog below.
    const page = { scope, updateLoadingStatus: setIsMaking };
    ActivityAction.makeGreetingCard(page, picId, blessingWords, signature, onMakingCallBack, mobileNum);
  }

  function renderField(name: keyof typeof fields) {
    // `atLimit` is for the toast; what remains is spread into the input as its props.
    const { atLimit, ...field } = fields[name];
    const onChangeText = (text: string) => {
      // Merges into the latest texts, so that a change in one field cannot drop the other's.
      setTexts((old) => ({ ...old, [name]: text }));
      const isFull = text.length === field.maxLength;
      // The input stops at `maxLength`, so reaching it is the signal: the eighth character of a
      // signature brings the toast, though the text is still valid. During composition with an
      // input method the length can still change, so the toast is held back.
      if (isFull && !isComposing(text, texts[name])) toast.current?.show(atLimit);
    };
    return (
      <PreTextInput
        {...field}
        value={texts[name]}
        onChangeText={onChangeText}
        minHeight={PreDimens.p126}
        initialHeight={PreDimens.p126}
        style={CardStyles.input}
      />
    );
  }

  return (
    <View style={CardStyles.container}>
      <Picture
        aria-label="画作"
        source={{ uri: imageUrl }}
        onPress={preDismissKeyboard}
        style={styles.painting}
      />
      <FootBar>
        <View style={CardStyles.view_input}>{renderField('blessingWords')}</View>
        <View style={[CardStyles.view_input, styles.signature]}>
          <Text style={CardStyles.tv_from}>from</Text>
          <View style={styles.field}>{renderField('signature')}</View>
        </View>
        <DoneButton onPress={make} />
      </FootBar>
      <PreDialog visible={isMaking} text="制作中..." />
      <PreToast ref={toast} position="top" />
    </View>
  );
}

const styles = StyleSheet.create({
  painting: { flex: 1 },
  signature: { flexDirection: 'row', borderTopWidth: PreDimens.PIXEL, borderTopColor: PreColors.line },
  field: { flex: 1 },
});
