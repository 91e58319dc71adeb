import { type BundleName, bundleName } from '@kelvra/platform';

/** What the shared pages and widgets do differently from bundle to bundle. */
interface BundleTraits {
  /** Whether a page is the first is told by the open pages; otherwise by `index` 0 in its screen props. */
  countsOpenPages: boolean;
  /** Milliseconds after which a page stops waiting for its content. */
  loadingLimit: number | null;
  /** A still picture shows before the moving one, so that a quick page does not flicker. */
  hasStillPicture: boolean;
  /** A page may begin without the loading picture. */
  readsShowLoading: boolean;
  hasTitleIcons: boolean;
  /** How the title bar of the newer pages looks, and whether it notifies the host when going back. */
  appBar: { hasBarLine: boolean; tellsHostOfBack: boolean };
  /** What `PageIndicator` renders while a page loads. */
  busyView: 'picture' | 'spinner';
  /** A mounted radio button follows changes of its `defaultStatus` prop. */
  radioFollowsOwner: boolean;
  /** The lowest order state in which a house can be edited. */
  firstEditableState: 0 | 1;
  /** The picture viewer is told which page opened it. */
  namesOpener: boolean;
  /** The share sheet can be reduced to its first target. */
  readsSingleShare: boolean;
  /** Sizes and background of `AlertModalV2`. */
  alertLook: 'plain' | 'lined';
  /** Cipher texts are made for the query of a link. */
  encryptsForLinks: boolean;
}

const common: BundleTraits = {
  countsOpenPages: false,
  loadingLimit: 100_000,
  hasStillPicture: true,
  readsShowLoading: true,
  hasTitleIcons: false,
  appBar: { hasBarLine: true, tellsHostOfBack: true },
  busyView: 'picture',
  radioFollowsOwner: false,
  firstEditableState: 1,
  namesOpener: true,
  readsSingleShare: true,
  alertLook: 'plain',
  encryptsForLinks: false,
};

const traits: Record<BundleName, BundleTraits> = {
  decoration: {
    ...common,
    countsOpenPages: true,
    loadingLimit: 120_000,
    hasTitleIcons: true,
    radioFollowsOwner: true,
    firstEditableState: 0,
    encryptsForLinks: true,
  },
  home: { ...common, readsShowLoading: false },
  im: common,
  life: { ...common, busyView: 'spinner', namesOpener: false, readsSingleShare: false },
  mall: { ...common, busyView: 'spinner', appBar: { hasBarLine: false, tellsHostOfBack: false } },
  screen: { ...common, loadingLimit: null, hasStillPicture: false },
  user: { ...common, alertLook: 'lined' },
};

export const bundleTraits = (): BundleTraits => traits[bundleName()];
