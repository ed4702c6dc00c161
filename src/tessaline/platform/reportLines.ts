import type { TextProps } from "react-native";

/** Phones report how a text was broken into lines. */
export const reportLines = (onTextLayout: TextProps["onTextLayout"]): TextProps => ({
	onTextLayout,
});
