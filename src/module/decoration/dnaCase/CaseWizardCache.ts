import { PersistentUtils } from 'pre_box';
import { readJson } from '@/component/common/utils/readJson';

export const WizardCacheUtil = {
  save: PersistentUtils.saveCache,
  read: <Value>(key: string, callback: (value: Value | null) => void): void =>
    PersistentUtils.loadCache<Value>(key, (record) => callback(record?.data ?? null)),
  remove: PersistentUtils.remove,
};

/** The key of the scheme's price before any furniture was replaced. */
export const PRICE_KEY = 'price';

type GetText = (callback: (text: string | null) => void) => void;
type Entry<Name extends string> = Record<`save${Name}`, (text: string) => void> &
  Record<`get${Name}`, GetText> &
  Record<`remove${Name}`, () => void>;

const entry = <Name extends string>(name: Name, key: string) =>
  ({
    [`save${name}`]: (text: string) => WizardCacheUtil.save(key, text),
    [`get${name}`]: (callback: (text: string | null) => void) => WizardCacheUtil.read(key, callback),
    [`remove${name}`]: () => WizardCacheUtil.remove(key),
  }) as Entry<Name>;

/** JSON texts that stay on the device for a week. */
export const CaseWizardCache = {
  ...entry('SelectedCase', 'selectedCase'),
  ...entry('UserInfo', 'userInfo'),
  ...entry('UpdatePatchInfo', 'updatePatchInfo'),
  ...entry('AddBagInfo', 'addbagInfo'),
  ...entry('SelectedSoftInfo', 'optionalSoft'),
};

/** `await readEntry<CaseEntry>(CaseWizardCache.getSelectedCase)`; undefined when there is none. */
export const readEntry = <Value extends object>(get: GetText) =>
  new Promise<Value | undefined>((resolve) => get((text) => resolve(readJson<Value>(text))));
