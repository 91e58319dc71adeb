/*
 * Draws everything above a designer's list of works: a picture band with name, labels, portrait
 * and work count, then the résumé lines, then either the heading for the works or a notice that
 * none are out yet. It holds no state and loads nothing; what it shows comes from the designer it
 * is given, and a press on the share button goes back to the caller through onShare. The band is
 * built in layers, so the order of its children decides what covers what.
 */
import { Picture, Press } from 'dovra-design/core';
import { PlatformUtils, PreColors, PreDimens, PreImage, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ImageView } from '@/component/basic/ImageView';
import { withKeys } from '@/component/list/withKeys';
import * as DnaCaseImages from '../../dnaCase/DnaCaseImages';
import type { DesignerDetail } from '../../dnaCase/types';
import { staticPicture } from '../../info/staticPicture';

/**
 * Three fixed slots rather than one per label, so the name column keeps its height for a designer
 * with fewer labels. Two labels fill slots 0 and 1 and leave slot 2 blank, and a fourth label is
 * not shown.
 */
const LABEL_LINES = [0, 1, 2];

/**
 * The designer must be loaded before this is rendered, since its fields are read without a check.
 * Of dnaList just the length matters here: a missing list and an empty one both give the notice
 * instead of the heading. On the web the share button is left out, so onShare is not called there.
 */
export function DesignerInfoHeader({ designer, onShare }: { designer: DesignerDetail; onShare(): void }) {
  // The labels arrive as one string joined by "、": "A、B" becomes ["A", "B"], and a missing string
  // becomes an empty list, whose slots then render as empty text.
  const labels = designer.designerLables?.split('、') ?? [];
  return (
    <>
      <View style={styles.band}>
        <PreImage
          uri={designer.desingerBackImage}
          defaultImage={DnaCaseImages.default_img}
          resizeMode="stretch"
          style={styles.fill}
        />
        <Picture
          fallback={null}
          source={{ uri: staticPicture('designer_shade.png') }}
          resizeMode="stretch"
          style={styles.fill}
        />
        <View style={styles.left}>
          <Text style={styles.name}>{designer.designerName}</Text>
          {LABEL_LINES.map((line) => (
            <Text key={line} numberOfLines={1} style={styles.label}>
              {labels[line]}
            </Text>
          ))}
        </View>
        <View style={styles.right}>
          <View>
            <ImageView uri={designer.headImgUrl} style={styles.head} />
            <Image source={DnaCaseImages.design_sign} style={styles.sign} />
          </View>
          <Text style={styles.label}>作品数 {designer.dnaCountSize}</Text>
        </View>
        {PlatformUtils.isWeb() ? null : (
          <Press aria-label="分享" onPress={onShare} style={styles.share}>
            <Image source={DnaCaseImages.share_img} style={styles.shareIcon} />
          </Press>
        )}
      </View>
      <View style={styles.resume}>
        <Image aria-label="个人简历" source={DnaCaseImages.des_resume} style={styles.resumeHeading} />
        {withKeys(designer.designerDescs).map(({ item, key }) => (
          <Text key={key} style={styles.resumeLine}>
            {item}
          </Text>
        ))}
      </View>
      <View style={PreStyles.itemSeprator} />
      {designer.dnaList?.length ? (
        <View style={styles.works}>
          <Text style={PreStyles.tvBlack32Bold}>设计作品</Text>
        </View>
      ) : (
        <Text style={styles.noWorks}>设计作品还在酝酿中，近期上架～</Text>
      )}
    </>
  );
}

/**
 * The two fill pictures are absolute and come first in the band, so the texts, portrait and share
 * button paint over them. The label height is fixed, which is what keeps an empty slot as tall as
 * a filled one. The portrait's radius p96 is half its side p192 and makes it a circle. The résumé
 * panel is pulled up by p30, the same as its corner radius, so that its rounded corners lie over
 * the band and not over the page.
 */
const styles = StyleSheet.create({
  band: { ...PreStyles.rowCenter, height: PreDimens.p480 },
  fill: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  left: { flex: 1, paddingLeft: PreDimens.p40 },
  right: { flex: 1, alignItems: 'center', gap: PreDimens.p16 },
  name: {
    marginBottom: PreDimens.p20,
    fontSize: PreDimens.p50,
    fontWeight: 'bold',
    letterSpacing: 5,
    color: PreColors.white,
  },
  label: {
    height: PreDimens.p48,
    fontSize: PreDimens.p28,
    lineHeight: PreDimens.p48,
    color: PreColors.white,
  },
  head: {
    width: PreDimens.p192,
    height: PreDimens.p192,
    borderRadius: PreDimens.p96,
    borderWidth: PreDimens.p6,
    borderColor: PreColors.white,
    overflow: 'hidden',
  },
  sign: { position: 'absolute', right: 0, bottom: 0, width: PreDimens.p52, height: PreDimens.p52 },
  share: { position: 'absolute', top: PreDimens.p24, right: PreDimens.p24 },
  shareIcon: { width: PreDimens.p58, height: PreDimens.p58 },
  resume: {
    marginTop: -PreDimens.p30,
    padding: PreDimens.p40,
    gap: PreDimens.p12,
    borderTopLeftRadius: PreDimens.p30,
    borderTopRightRadius: PreDimens.p30,
    backgroundColor: PreColors.white,
  },
  resumeHeading: { width: PreDimens.p180, height: PreDimens.p44, marginBottom: PreDimens.p8 },
  resumeLine: { ...PreStyles.tvGray28, lineHeight: PreDimens.p44 },
  works: {
    alignSelf: 'flex-start',
    marginTop: PreDimens.p36,
    marginLeft: PreDimens.p40,
    paddingBottom: PreDimens.p8,
    borderBottomWidth: PreDimens.p4,
    borderBottomColor: PreColors.bgLighOrange,
  },
  noWorks: { ...PreStyles.tvGray28, padding: PreDimens.p60, textAlign: 'center' },
});
