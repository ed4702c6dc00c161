// Replaces a sheet's panel, which measures itself before it opens. Nothing has a size in tests, so this one
// opens at once.
const { createElement, useEffect, useImperativeHandle } = require("react");
const { Pressable, View } = require("react-native");

exports.SheetPanel = ({ ref, label, header, children, onPositionChange, onDismissRequest }) => {
	useImperativeHandle(ref, () => ({ open: () => {}, close: () => onPositionChange(-1) }));
	useEffect(() => onPositionChange(0), []);
	return createElement(
		View,
		{ accessibilityLabel: label, accessibilityViewIsModal: true },
		createElement(Pressable, { testID: "backdrop", onPress: onDismissRequest }),
		header,
		children,
	);
};
