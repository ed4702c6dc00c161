import { Platform } from "react-native";

/** Browsers don't read a button's value, so it becomes part of the name. */
export const getNameAndValueProps = (label: string | undefined, value: string | undefined) =>
	Platform.OS === "web"
		? { accessibilityLabel: [label, value].filter(Boolean).join(", ") || undefined }
		: { accessibilityLabel: label, accessibilityValue: { text: value } };
