import { Alert, LogBox } from 'react-native';
import { DataUtils } from './DataUtils';
import { writeLine } from './log';
import { redact } from './redact';

export class Logger {
  static log(tag: unknown, message: unknown): void {
    writeLine('log', () => redact(`${tag}===>${message}`));
  }

  static alert(value: unknown): void {
    Alert.alert(DataUtils.isJSON(value) ? JSON.stringify(value) : String(value));
  }

  static disableYellowBox(): void {
    LogBox.ignoreAllLogs();
  }
}
