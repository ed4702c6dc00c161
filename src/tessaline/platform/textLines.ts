import type { TextProps } from "react-native";

/** The phone itself tells how a text was broken into lines. */
export const reportLines = (onTextLayout: TextProps["onTextLayout"]): TextProps => ({
	onTextLayout,
});
