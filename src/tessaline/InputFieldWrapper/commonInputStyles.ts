import { StyleSheet } from "react-native";
import { scaleLength } from "../platform/scaleLength";
import { buildThemedStyles, scaleText, type Tokens, tokens } from "../theme";
import { fonts } from "../theme/fonts";

/** Makes an element begin further left, while its text stays in place. */
const extendLeft = (distance: number) => ({ marginLeft: -distance, paddingLeft: distance });

/** The styles that all inputs share, for the text and its frame. */
export const createCommonInputTokens = (tokens: Tokens) => ({
	input: {
		width: "100%",
		flexGrow: 1,
		flexShrink: 1,
		minHeight: scaleLength(tokens["space-largest"] + tokens["space-small"]),
		padding: 0,
		color: tokens["color-text"],
		...fonts.baseRegularRegular,
		...scaleText({ fontSize: tokens["typography--fontSize-base"] }),
		letterSpacing: tokens["typography--letterSpacing-base"],
	} as const,
	/** Extends the touch area of the input to the frame's edge and to the icon before the text. */
	inputReach: extendLeft(tokens["space-base"]),
	inputReachOverIcon: extendLeft(
		tokens["space-base"] + tokens["space-large"] + tokens["space-small"],
	),
	inputEmpty: { paddingTop: 0 },
	inputDisabled: { color: tokens["color-disabled"] },
	container: {
		flexDirection: "row",
		justifyContent: "space-between",
		width: "100%",
		minHeight: scaleLength(tokens["space-largest"] + tokens["space-small"]),
		marginVertical: tokens["space-smaller"],
		paddingLeft: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
		borderWidth: tokens["border-base"],
		borderStyle: "solid",
		borderColor: tokens["color-border--section"],
		borderRadius: tokens["radius-base"],
	} as const,
});

export const getCommonInputStyles = (tokens: Tokens) =>
	StyleSheet.create(createCommonInputTokens(tokens));

export const useCommonInputStyles = buildThemedStyles(createCommonInputTokens);

/** For code outside of components; doesn't follow the theme. */
export const commonInputStyles = getCommonInputStyles(tokens);
