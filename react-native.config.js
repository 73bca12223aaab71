require('tsx/cjs');

const { readProjectSettings } = require('./build-settings');
const { chooseVendors } = require('./phone-project/vendors');

const { leftOut } = chooseVendors(readProjectSettings(process.env));
const androidOnly = { platforms: { ios: null } };
const unlinked = { platforms: { android: null, ios: null } };

module.exports = {
  dependencies: {
    'react-native-otp-verify': androidOnly,
    '@invertase/react-native-apple-authentication': androidOnly,
    ...Object.fromEntries(leftOut.map((name) => [name, unlinked])),
  },
};
