import { Icon } from 'dovra-design';
import { PreTouchView } from 'pre_box';
import { useState } from 'react';
import { Image, type ImageSourcePropType, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { assets } from '../../assets';
import { feedColors } from '../feedColors';
import { home, useHome } from '../useHome';

interface DemoAction {
  text: string;
  icon: ImageSourcePropType;
  url?: string;
}

const nothingToDo: DemoAction = { text: '暂无可用功能', icon: assets.null };

/** The action's address and what it is told, as the service wrote both into one link. */
export function readDemoLink(link: string): { url: string; jsonObj: Record<string, string> } {
  const [url, query] = link.split('?');
  const pairs = query ? query.split('&').map((pair) => pair.split('=')) : [];
  return { url, jsonObj: Object.fromEntries(pairs.map(([name, value = '']) => [name, value])) };
}

/** The demonstration's own menu: each action moves the selected order on. */
export function DemoQuickButton() {
  const { demoVisible, demoButtonErrorInfo } = useHome('demoVisible', 'demoButtonErrorInfo');
  return demoVisible && !demoButtonErrorInfo ? <DemoMenu /> : null;
}

function DemoMenu() {
  const [isOpen, setIsOpen] = useState(false);
  const { buttonList } = useHome('demoButtonInfo').demoButtonInfo;
  const actions = buttonList?.length
    ? buttonList.map(({ buttonName, icon, buttonUrl }) => ({
        text: buttonName,
        icon: { uri: icon },
        url: buttonUrl,
      }))
    : [nothingToDo];

  const run = ({ url }: DemoAction) => {
    setIsOpen(false);
    if (url) home.demoQuickButtonPost(readDemoLink(url));
  };
  const toggle = () => setIsOpen(!isOpen);
  return (
    <View style={isOpen ? StyleSheet.absoluteFill : styles.closed}>
      {isOpen ? (
        <>
          <Pressable
            aria-label="收起演示功能"
            onPress={toggle}
            style={[StyleSheet.absoluteFill, styles.shade]}
          />
          <ScrollView style={styles.menu} contentContainerStyle={styles.actions}>
            {actions.map((action) => (
              <PreTouchView key={action.text} onPress={() => run(action)} style={styles.action}>
                <Text style={styles.text}>{action.text}</Text>
                <View style={styles.icon}>
                  <Image source={action.icon} style={styles.picture} />
                </View>
              </PreTouchView>
            ))}
          </ScrollView>
        </>
      ) : null}
      <PreTouchView aria-label="演示功能" aria-expanded={isOpen} onPress={toggle} style={styles.button}>
        <View style={isOpen ? undefined : styles.turned}>
          <Icon name="tinyclose" size={18} color="white" />
        </View>
      </PreTouchView>
    </View>
  );
}

const size = 42;
const edge = 20;

const styles = StyleSheet.create({
  closed: { position: 'absolute', right: 0, bottom: 0, width: size + 2 * edge, height: size + 2 * edge },
  shade: { backgroundColor: 'rgba(0,0,0,0.6)' },
  menu: { position: 'absolute', right: edge, bottom: edge + size + 12, maxHeight: '80%' },
  actions: { alignItems: 'flex-end', gap: 4 },
  action: { flexDirection: 'row', alignItems: 'center' },
  text: {
    marginRight: 8,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 6,
    fontSize: 14,
    color: feedColors.dark,
    backgroundColor: 'white',
  },
  icon: {
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
  picture: { width: 26, height: 26 },
  button: {
    position: 'absolute',
    right: edge,
    bottom: edge,
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FF4D4F',
    boxShadow: '0 3px 10px rgba(255,77,79,0.4)',
  },
  turned: { transform: [{ rotate: '45deg' }] },
});
