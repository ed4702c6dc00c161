import { StyleSheet } from "react-native";
import { buildThemedStyles, tokens as sharedTokens } from "@/tessaline";

const IMAGE_SIDE = 32;

/** The left edge of a row's text, after a first column of this width. */
const textOffset = (width: number) =>
	sharedTokens["space-base"] + width + sharedTokens["space-slim"];

export const justify = StyleSheet.create({
	top: { justifyContent: "flex-start" },
	center: { justifyContent: "center" },
	bottom: { justifyContent: "flex-end" },
});

export const useStyles = buildThemedStyles((tokens) => ({
	list: { flex: 1, minHeight: tokens["space-base"], minWidth: tokens["space-base"] },
	header: {
		paddingLeft: tokens["space-base"],
		paddingTop: tokens["space-base"],
		paddingBottom: tokens["space-small"],
	},
	overlay: { ...StyleSheet.absoluteFill, justifyContent: "center", pointerEvents: "none" },
	/** The divider starts at the left edge of the text. */
	separator: { paddingLeft: tokens["space-base"], backgroundColor: tokens["color-surface"] },
	separatorBesideIcon: { paddingLeft: textOffset(tokens["space-large"]) },
	separatorBesideCheckbox: {
		paddingLeft: textOffset(tokens["space-large"] + tokens["space-smaller"]),
	},
	separatorBesideImage: { paddingLeft: textOffset(IMAGE_SIDE) },
	fetchingMore: { paddingVertical: tokens["space-base"] },
	row: {
		flexDirection: "row",
		minHeight: 56,
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
		backgroundColor: tokens["color-surface"],
	},
	active: { backgroundColor: tokens["color-surface--active"] },
	firstColumn: {
		alignItems: "center",
		marginRight: tokens["space-slim"],
		paddingVertical: tokens["space-smaller"],
	},
	image: { width: IMAGE_SIDE, height: IMAGE_SIDE },
	content: { flex: 1 },
	firstLine: { flexDirection: "row", flexWrap: "wrap", columnGap: tokens["space-small"] },
	/** A status that is too long for this line moves below it. */
	primaryText: { flex: 1, minWidth: "45%" },
	/** Aligns the status, whose text is smaller, with the first line. */
	status: {
		marginLeft: "auto",
		paddingTop: tokens["space-smallest"] + tokens["space-minuscule"],
	},
	lastColumn: {
		alignItems: "flex-end",
		marginLeft: tokens["space-small"],
		minWidth: tokens["space-small"],
		maxWidth: 8 * tokens["space-base"],
	},
	dot: {
		position: "absolute",
		top: tokens["space-small"],
		right: 0,
		width: tokens["space-small"],
		height: tokens["space-small"],
		borderRadius: tokens["radius-circle"],
	},
}));
