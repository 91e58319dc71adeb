/*
 * Shows an icon above a white text, in a fragment, so the parent's layout places both; VideoPlayer
 * centres them.
 */
import { Image, StyleSheet, Text } from 'react-native';
import errorIcon from './images/error_icon.png';

export const VideoFailure = ({ text }: { text: string }) => (
  <>
    <Image source={errorIcon} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </>
);

const styles = StyleSheet.create({
  icon: { width: 32, height: 32, marginBottom: 8 },
  text: { color: '#FFF', fontSize: 12 },
});
