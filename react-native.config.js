/** What only one of the phones needs stays out of the other's build. */
module.exports = {
	dependencies: { "react-native-nfc-manager": { platforms: { ios: null } } },
};
