const { withEntitlementsPlist } = require('expo/config-plugins');

/** iPhones get reminders but no push messages, and the right to those takes a paid account at Apple. */
const withoutPush = (config) =>
  withEntitlementsPlist(config, (file) => {
    delete file.modResults['aps-environment'];
    return file;
  });

/** What app.json can't say by itself. */
module.exports = ({ config }) => ({
  ...config,
  android: { ...config.android, googleServicesFile: process.env.GOOGLE_SERVICES_FILE },
  // Config plugins run from last to first.
  plugins: [withoutPush, ...config.plugins],
});
