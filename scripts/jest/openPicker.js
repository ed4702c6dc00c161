// For `jest.mock("@/tessaline/platform/OptionPicker")`: a list that is always open instead of the phone's picker.
const { createElement } = require("react");
const { Text } = require("react-native");

exports.OptionPicker = ({ options, onChange }) =>
	options.map(({ label, value }) =>
		createElement(Text, { key: value, onPress: () => onChange(value) }, label),
	);
