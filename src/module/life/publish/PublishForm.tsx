import { events, phoneOS } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { type Navigation, PreColors, PreDimens } from 'pre_box';
import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import type { ChosenPicture } from '@/component/camera/PhotoGrid';
import { PhotoPickerGrid } from '@/component/camera/PhotoPickerGrid';
import { PopUpWindow } from '@/component/dialog/PopUpWindow';
import { usePageScope } from '@/component/page';
import { newEntryIn } from '@/component/page/newEntryIn';
import { BarMetrics } from '@/component/title';
import { useBackAction } from '@/component/useBackAction';
import { ask, FunNativeUtils } from '@/services';
import { type UploadProfile, uploadPicture } from '@/services/upload';
import { lifeStyles } from '@/shared/life/lifeStyles';
import type { ShareOrderPost } from '@/shared/life/records';
import { tokenAfterLogIn } from '../pageTools';
import { type PostDetails, ShareOrderService } from '../post/ShareOrderService';

interface PublishFormProps {
  navigation: Pick<Navigation, 'navigate' | 'setParams'>;
  title: string;
  label?: string;
  placeholder: string;
  maxLength?: number;
  maxPictures: number;
  profile(token: string): UploadProfile;
  details: PostDetails;
  onStart?(): void;
  onCancel(): void;
  onPublished(): void;
  /** The user's posts with this text, where the service lists them. */
  findPosts?(textContent: string): Promise<ShareOrderPost[]>;
  children?: ReactNode;
}

/** On a small phone the field fits between the title and the keyboard. */
const countedHeight = Math.min(215, 0.36 * PreDimens.fill_height);

const toast = (text: string) => Toast.info(text, 1000);

export function PublishForm(props: PublishFormProps) {
  const { navigation, maxLength, findPosts } = props;
  const scope = usePageScope();
  const [textContent, setTextContent] = useState('');
  const [pictures, setPictures] = useState<ChosenPicture[]>([]);
  const [isBusy, setIsBusy] = useState(false);
  const [asksToLeave, setAsksToLeave] = useState(false);
  const isPublished = useRef(false);
  const finish = () => {
    events.emit('refresh');
    props.onPublished();
  };
  const cancel = () => {
    if (scope.isHeld) return;
    if (isPublished.current) scope.leave(finish);
    // What is still being sent after that long is no longer thrown away.
    else if (!scope.isWriting() && (textContent || pictures.length)) setAsksToLeave(true);
    else scope.leave(props.onCancel);
  };
  useBackAction(navigation, cancel);

  async function publish() {
    if (!textContent) return toast('请先输入内容');
    if (!pictures.length) return toast('请先上传图片');
    const accessToken = await tokenAfterLogIn();
    if (!accessToken) return;
    const posts =
      findPosts &&
      newEntryIn({
        load: () => findPosts(textContent),
        idOf: ({ shareOrderId }) => shareOrderId ?? undefined,
        resultOf: () => undefined,
      });
    void scope.write(
      async (step) => {
        props.onStart?.();
        const imgContent: string[] = [];
        for (const picture of pictures)
          imgContent.push((await step(uploadPicture(picture, props.profile(accessToken)))).fileUrl);
        await posts?.note(step);
        await ask(
          ShareOrderService.addShareOrder,
          { accessToken, textContent, imgContent, ...props.details },
          { mayBeEmpty: true },
        ).finally(() => FunNativeUtils.popTracker());
        // Only now: after a failure the prepared copies are needed again.
        if (phoneOS() === 'android') FunNativeUtils.deleteFolder();
      },
      {
        once: `publish post ${textContent}`,
        onBusy: setIsBusy,
        done: '发表成功',
        find: posts?.find,
        onError: () => toast('发表失败'),
        onSuccess() {
          isPublished.current = true;
          scope.leave(finish, 2000);
        },
      },
    );
  }

  return (
    <View style={lifeStyles.page}>
      <View style={styles.bar}>
        <Press onPress={cancel} style={styles.end}>
          <Text style={styles.cancel}>取消</Text>
        </Press>
        <Text role="heading" style={styles.title}>
          {props.title}
        </Text>
        <Press disabled={isBusy} onPress={publish} style={styles.end}>
          <Text style={styles.send}>{isBusy ? '发表中...' : '发表'}</Text>
        </Press>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled">
        {props.label && <Text style={[lifeStyles.action, styles.label]}>{props.label}</Text>}
        <View>
          <TextInput
            multiline
            maxLength={maxLength}
            placeholder={props.placeholder}
            placeholderTextColor={PreColors.gray_three}
            value={textContent}
            onChangeText={setTextContent}
            style={[styles.input, { height: maxLength ? countedHeight : PreDimens.p400 }]}
          />
          {maxLength && (
            <Text style={[lifeStyles.note, styles.counter]}>
              还可以输入<Text style={lifeStyles.action}>{maxLength - textContent.length}</Text>字
            </Text>
          )}
        </View>
        {props.children}
        <View style={styles.pictures}>
          <PhotoPickerGrid
            navigation={navigation}
            maximum={props.maxPictures}
            onImageSelectCallBack={setPictures}
          />
        </View>
      </ScrollView>
      <PopUpWindow
        showWindow={asksToLeave}
        title={'退出后填写的信息不会保留哦\n确认退出吗?'}
        leftText="我再想想"
        rightText="去意已决"
        leftClick={() => setAsksToLeave(false)}
        rightClick={() => {
          setAsksToLeave(false);
          scope.leave(isPublished.current ? finish : props.onCancel);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { ...lifeStyles.row, height: BarMetrics.titleBarHeight, paddingTop: BarMetrics.statusBarHeight },
  end: { width: 100, paddingHorizontal: 15, paddingVertical: 10 },
  cancel: { fontSize: 15, color: PreColors.gray_two },
  title: { flex: 1, textAlign: 'center', fontSize: 18, color: PreColors.gray_one },
  send: { textAlign: 'right', fontSize: 15, color: PreColors.main_orange },
  pictures: { paddingLeft: 10 },
  label: { padding: 15 },
  input: { ...lifeStyles.body, padding: 15, textAlignVertical: 'top', backgroundColor: PreColors.gray_five },
  counter: { position: 'absolute', right: 15, bottom: 10 },
});
