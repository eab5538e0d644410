const { withAndroidManifest, withEntitlementsPlist } = require('expo/config-plugins');

/** iPhones get reminders but no push messages, and the right to those takes a paid account at Apple. */
const withoutPush = (config) =>
  withEntitlementsPlist(config, (file) => {
    delete file.modResults['aps-environment'];
    return file;
  });

/** Google Play concludes from the permission that a camera must be there, and hides the app from tablets without. */
const withOptionalCamera = (config) =>
  withAndroidManifest(config, (file) => {
    file.modResults.manifest['uses-feature'] = ['camera', 'camera.autofocus'].map((name) => ({
      $: { 'android:name': `android.hardware.${name}`, 'android:required': 'false' },
    }));
    return file;
  });

/** Apple's names for what the app sends to its servers, by what it is for. Nobody is followed with it. */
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

/** A store takes no number twice. */
const buildNumber = process.env.BUILD_NUMBER ?? '1';

/** What app.json can't say by itself. */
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
