/*
 * Shows a text, or a value turned into JSON, in a native alert while Config.env is the development
 * environment.
 */
import { Alert } from 'react-native';
import { Config, ENV_ENUM } from '../constants/Config';

function toJson(value: unknown): string {
  try {
    // For undefined or a function, stringify returns undefined instead of throwing; a cycle throws
    // and ends in the catch.
    return JSON.stringify(value) ?? '数据异常';
  } catch {
    return '数据异常';
  }
}

/** Alerts for developers; other builds show nothing. */
export class Tip {
  static alert(text: string): void {
    if (Config.env === ENV_ENUM.DEV) Alert.alert(text);
  }

  static alertObj = (value: unknown): void => Tip.alert(toJson(value));
}
