const { withAndroidManifest, withEntitlementsPlist } = require('expo/config-plugins');

/** iPhones get reminders but no push messages, and the right to those takes a paid account at Apple. */
const withoutPush = (config) =>
  withEntitlementsPlist(config, (file) => {
    delete file.modResults['aps-environment'];
    return file;
  });

/**
 * Google Play takes the camera permission to mean that the app needs a camera, and hides it from tablets without one.
 */
const withOptionalCamera = (config) =>
  withAndroidManifest(config, (file) => {
    file.modResults.manifest['uses-feature'] = ['camera', 'camera.autofocus'].map((name) => ({
      $: { 'android:name': `android.hardware.${name}`, 'android:required': 'false' },
    }));
    return file;
  });

/** The data that the app collects, in Apple's names and by purpose. None of it is used for tracking. */
const collected = {
  AppFunctionality: [
    'Name',
    'EmailAddress',
    'UserID',
    'DeviceID',
    'PhotosorVideos',
    'Health',
    'SensitiveInfo',
    'CoarseLocation',
    'SearchHistory',
    'CustomerSupport',
    'OtherUserContent',
    'CrashData',
    'OtherDiagnosticData',
  ],
  Analytics: ['ProductInteraction'],
};

const privacyManifests = {
  NSPrivacyTracking: false,
  NSPrivacyCollectedDataTypes: Object.entries(collected).flatMap(([purpose, kinds]) =>
    kinds.map((kind) => ({
      NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${kind}`,
      NSPrivacyCollectedDataTypeLinked: true,
      NSPrivacyCollectedDataTypeTracking: false,
      NSPrivacyCollectedDataTypePurposes: [`NSPrivacyCollectedDataTypePurpose${purpose}`],
    })),
  ),
};

/** App stores refuse a build number that they already have. */
const buildNumber = process.env.BUILD_NUMBER ?? '1';

/** Adds to app.json what comes from environment variables or needs a config plugin. */
module.exports = ({ config }) => ({
  ...config,
  android: {
    ...config.android,
    versionCode: Number(buildNumber),
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
  },
  ios: { ...config.ios, buildNumber, privacyManifests },
  // Config plugins run from last to first.
  plugins: [withoutPush, withOptionalCamera, ...config.plugins],
});
