import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, TextInput, View } from 'react-native';
import { CharityImages } from '../CharityImages';

export const ChildSearchBar = ({ keyword, onChange }: { keyword: string; onChange(text: string): void }) => (
  <View style={styles.strip}>
    <View style={styles.field}>
      <Image source={CharityImages.search} style={styles.icon} />
      <TextInput
        value={keyword}
        onChangeText={onChange}
        placeholder="搜索地区或详细地址"
        placeholderTextColor={PreColors.Grey.grey_23}
        underlineColorAndroid="transparent"
        style={styles.input}
      />
      {keyword ? (
        <Press aria-label="清除" onPress={() => onChange('')} style={styles.clear}>
          <Image source={CharityImages.clear} style={styles.icon} />
        </Press>
      ) : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  strip: { ...PreStyles.center, height: PreDimens.p120, backgroundColor: PreColors.white },
  field: {
    ...PreStyles.rowCenter,
    width: PreDimens.p650,
    height: PreDimens.p80,
    paddingLeft: PreDimens.p30,
    borderRadius: PreDimens.p40,
    backgroundColor: PreColors.gray_five,
  },
  icon: { width: PreDimens.p32, height: PreDimens.p32 },
  input: {
    flex: 1,
    minWidth: 0,
    height: PreDimens.p80,
    paddingHorizontal: PreDimens.p16,
    paddingVertical: 0,
    fontSize: PreDimens.p28,
    color: PreColors.tvBlack4,
  },
  clear: { ...PreStyles.center, width: PreDimens.p80, height: PreDimens.p80 },
});
