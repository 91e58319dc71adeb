/** All that the client uses of the crash reporter; the bundles hold nothing else of it. */
export { breadcrumbsIntegration, captureException, init } from '@sentry/react-native';
