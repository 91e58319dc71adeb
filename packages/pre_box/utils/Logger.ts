import { Alert, LogBox } from 'react-native';
import { DataUtils } from './DataUtils';
import { writeLine } from './log';
import { redact } from './redact';

export class Logger {
  /** A function as the message is called only when somebody sees the line. */
  static log(tag: unknown, message: unknown): void {
    writeLine('log', () => redact(`${tag}===>${typeof message === 'function' ? message() : message}`));
  }

  static alert(value: unknown): void {
    Alert.alert(DataUtils.isJSON(value) ? JSON.stringify(value) : String(value));
  }

  static disableYellowBox(): void {
    LogBox.ignoreAllLogs();
  }
}
