// Makes the phones' own projects and reads what their systems will ask and show:  node scripts/nativeProjects.mjs
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { expoProgram, expoSettings } from './build/expo.mjs';
import { run } from './build/run.mjs';

/** All permissions in the app's Android manifest. Packages add some of their own, for which the user isn't asked. */
const permissions = [
  'ACCESS_COARSE_LOCATION',
  'CAMERA',
  'INTERNET',
  'READ_EXTERNAL_STORAGE',
  'VIBRATE',
  'WRITE_EXTERNAL_STORAGE',
];

// Generated in a copy: `android` and `ios` folders left beside the sources would be used by the next phone build.
const copy = mkdtempSync(join(tmpdir(), 'velora-native-'));
const faults = [];
const buildNumber = '7';
const expect = (isSo, fault) => isSo || faults.push(fault);
const read = (path) => (existsSync(join(copy, path)) ? readFileSync(join(copy, path), 'utf8') : '');

function checkAndroid() {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  const asked = [...manifest.matchAll(/<uses-permission android:name="android\.permission\.(\w+)"([^>]*)/g)]
    .filter(([, , rest]) => !rest.includes('tools:node="remove"'))
    .map(([, name]) => name);
  expect(asked.sort().join() === permissions.join(), `Android asks for ${asked.join(', ')}`);
  expect(manifest.includes('<data android:scheme="velora"/>'), 'Android opens no velora:// links');
  expect(
    manifest.includes('android:name="android.hardware.camera" android:required="false"'),
    'Google Play hides the app from tablets without a camera',
  );
  expect(
    manifest.includes(
      'notifications.default_notification_icon" android:resource="@drawable/notification_icon"',
    ) && existsSync(join(copy, 'android/app/src/main/res/drawable-mdpi/notification_icon.png')),
    'Android shows notifications with a white square for an icon',
  );
  expect(
    read('android/app/src/main/res/values/strings.xml').includes(
      'user_interface_style" translatable="false">automatic',
    ),
    'Android ignores the dark mode',
  );
  expect(
    read('android/app/build.gradle').includes(`versionCode ${buildNumber}\n`),
    'Every build for Android has the same number, and Google Play takes each once',
  );
}

function checkIPhone() {
  const facts = read('ios/Velora/Info.plist');
  const questions = facts.match(/NS\w+UsageDescription/g) ?? [];
  // Nobody is asked for motion, but the App Store refuses an app without the text, since expo-location could ask. And
  // an app without one for adding photos ends when somebody saves a picture of a web page.
  expect(questions.length === 5, `An iPhone asks for ${questions.join(', ')}`);
  for (const language of ['de', 'es']) {
    const texts = read(`ios/Velora/Supporting/${language}.lproj/InfoPlist.strings`);
    for (const name of questions)
      expect(texts.includes(`${name} = `), `${name} has no text in "${language}"`);
  }
  expect(facts.includes('<string>velora</string>'), 'An iPhone opens no velora:// links');
  expect(
    !read('ios/Velora/Velora.entitlements').includes('aps-environment'),
    'An iPhone without a paid account at Apple refuses the app, for push messages that it never gets',
  );
  expect(
    facts.includes('UIApplicationSceneManifest'),
    'An iPhone ends the app at its start when Xcode 27 or newer built it',
  );
  const value = (name) => facts.match(new RegExp(`<key>${name}</key>\\s*(.*)`))?.[1];
  expect(
    value('CFBundleVersion') === `<string>${buildNumber}</string>`,
    'Every build for iPhones has the same number, and the App Store takes each once',
  );
  expect(
    value('ITSAppUsesNonExemptEncryption') === '<false/>',
    'The App Store asks about encryption at each upload',
  );
  expect(value('NSLocationDefaultAccuracyReduced') === '<true/>', 'An iPhone asks for the exact position');
  const manifest = read('ios/Velora/PrivacyInfo.xcprivacy');
  for (const kind of ['Health', 'DeviceID', 'OtherDiagnosticData'])
    expect(
      manifest.includes(`<string>NSPrivacyCollectedDataType${kind}</string>`),
      `The privacy manifest doesn't say that the app collects ${kind}`,
    );
}

try {
  for (const path of ['app.json', 'app.config.js', 'package.json', 'index.ts', 'src/assets/app-icon'])
    cpSync(path, join(copy, path), { recursive: true });
  symlinkSync(resolve('node_modules'), join(copy, 'node_modules'), 'junction');
  const { code, output } = await run(process.execPath, [expoProgram, 'prebuild', '--no-install'], {
    cwd: copy,
    env: { ...expoSettings, CI: '1', BUILD_NUMBER: buildNumber },
  });
  expect(code === 0, output);
  for (const [, warning] of output.matchAll(/^» (.*)/gm)) faults.push(warning);
  if (code === 0) {
    checkAndroid();
    checkIPhone();
  }
} finally {
  rmSync(copy, { recursive: true, force: true });
}
for (const fault of faults) console.error(fault);
process.exitCode = faults.length > 0 ? 1 : 0;
