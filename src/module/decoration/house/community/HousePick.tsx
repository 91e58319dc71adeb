/*
 * Filters the communities of one city by name as the text changes and hands the chosen one back to
 * the house editor. The city comes in through the route params, and find serves both the live list
 * and a submitted search. A submitted search with matches moves on to ZoneMatchPage, one without
 * opens the dialog for typing a name. Both a pick from the list and a typed name end in choose,
 * which saves the community and pops back to the editor.
 */
import { Icon } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, Text, TextInput, View } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { Title } from '@/component/title/Title';
import { Page } from '@/services/tracking';
import { CommunityList } from '../components/CommunityList';
import { CommunityNameDialog } from '../components/CommunityNameDialog';
import { placeholderColor } from '../components/fieldStyles';
import searchIcon from '../images/icon_search.png';
import {
  type CommunityPageParams,
  type CommunityPageProps,
  connectCommunities,
  useCommunityPage,
} from './useCommunityPage';

/** The communities of the chosen city; one that the service doesn't know goes by its name alone. */
function HousePick(props: CommunityPageProps<CommunityPageParams>) {
  const { navigation, building } = props;
  // Without params there is no city: find then gives undefined, the list gets no data and a
  // submitted search opens the dialog.
  const { buildings } = navigation.state.params ?? {};
  const { back, choose } = useCommunityPage(props);
  const [text, setText] = useState('');
  const [isNaming, setIsNaming] = useState(false);

  // Trims and lower-cases what was typed, and lower-cases the names, so " ABC " finds "abc花园".
  // Blank text matches every community, as each string includes the empty one.
  const find = (typed: string) => {
    const wanted = typed.trim().toLowerCase();
    return buildings?.buildingList?.filter(({ zoneName }) => zoneName.toLowerCase().includes(wanted));
  };
  const matches = find(text);
  // Works on the text that the submit event carries, not on the state. No match opens the dialog;
  // matches for text that isn't blank go to the next page, along with the city, which choose needs
  // there. Blank text with a filled list does nothing.
  const search = (typed: string) => {
    const data = find(typed);
    if (!data?.length) setIsNaming(true);
    else if (typed.trim()) AppUtils.redirectPage(navigation, 'ZoneMatchPage', { data, buildings });
  };

  return (
    <View style={PreStyles.container}>
      <Title title="选择小区" onLeftClick={back} />
      <View style={styles.field}>
        <Image source={searchIcon} style={styles.icon} />
        <TextInput
          aria-label="搜索小区"
          value={text}
          maxLength={20}
          placeholder="请输入小区名称"
          placeholderTextColor={placeholderColor}
          returnKeyType="search"
          onChangeText={setText}
          onSubmitEditing={({ nativeEvent }) => search(nativeEvent.text)}
          style={styles.input}
        />
        {text ? (
          <Press aria-label="清除" onPress={() => setText('')} style={styles.clear}>
            <Icon name="tinyclose" size={PreDimens.p28} color={PreColors.warmGrey} />
          </Press>
        ) : null}
      </View>
      <CommunityList
        data={matches}
        building={building}
        onPick={(community) => choose(1, community)}
        footer={
          <View style={styles.missing}>
            <Text style={styles.tip}>没有找到您的小区？您也可以手动填写</Text>
            <Press onPress={() => setIsNaming(true)} pressedStyle={styles.pressed} style={styles.button}>
              <Text style={styles.buttonText}>手动填写小区</Text>
            </Press>
          </View>
        }
      />
      {isNaming ? (
        <CommunityNameDialog
          initialName={text}
          onConfirm={(zoneName) => choose(2, { zoneName })}
          onCancel={() => setIsNaming(false)}
        />
      ) : null}
    </View>
  );
}

/**
 * Has to stand above the styles, which read it while the module loads.
 */
const { orange_4 } = PreColors.Orange;

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: PreDimens.p72,
    margin: PreDimens.p30,
    paddingHorizontal: PreDimens.p24,
    borderRadius: PreDimens.p36,
    backgroundColor: PreColors.Grey.grey_10,
  },
  icon: { width: PreDimens.p32, height: PreDimens.p32 },
  input: {
    flex: 1,
    height: '100%',
    padding: 0,
    marginLeft: PreDimens.p12,
    fontSize: PreDimens.p28,
    color: PreColors.tvBlack4,
  },
  clear: { padding: PreDimens.p12 },
  missing: { alignItems: 'center', paddingVertical: PreDimens.p60 },
  tip: { fontSize: PreDimens.p26, color: PreColors.gray_three },
  button: {
    marginTop: PreDimens.p30,
    paddingVertical: PreDimens.p16,
    paddingHorizontal: PreDimens.p40,
    borderWidth: PreDimens.p2,
    borderColor: orange_4,
    borderRadius: PreDimens.p40,
  },
  pressed: { opacity: 0.6 },
  buttonText: { fontSize: PreDimens.p28, color: orange_4 },
});

export default Page({ name: '选择小区' })(connectCommunities(HousePick));
