import * as frame from 'pre_box';
import { expect, test } from 'vitest';

test('the frame offers its forty-four members', () => {
  const members =
    'NetUtil PersistentUtils CacheUtil PreListView PreWebListView PreTouchLayout PreTouchView PreButton ' +
    'PrePopUpWindow PreDialog PreActionSheet PreModal PreToast Toast PreLoading AnimLoadingComponent PreTitle ' +
    'PreImage PreTextInput preDismissKeyboard PreKeyboardSpacer PreViewPage PullToRefresh ImageBackground ' +
    'PreCustomerImage PreText PreIcon PlatformUtils DataUtils FormatUtils Logger CheckUtils DateUtils MathUtils ' +
    'EncryptUtils PreRouterUtils PreWebRouterUtils AppUtils SchemeUtils PreColors PreDimens PreStyles PreStrings PreImages';
  expect(members.split(' ').filter((name) => !(name in frame))).toEqual([]);
});
