import { buildThemedStyles, tokens as defaultTokens, type Tokens } from "../theme";

export const baseButtonHeight = 3 * defaultTokens["space-base"];
export const smallButtonHeight = 2.5 * defaultTokens["space-base"];

const filledWith = (
	tokens: Tokens,
	color: "color-interactive" | "color-interactive--subtle" | "color-destructive",
) => ({
	backgroundColor: tokens[color],
	borderColor: tokens[color],
});

export const useStyles = buildThemedStyles((tokens) => ({
	/** Keeps a button only as wide as its label, in any container. */
	fitToLabel: { flexDirection: "row" },
	fitToLabelFullHeight: { flexGrow: 1, flexShrink: 0 },

	pressable: { borderRadius: tokens["radius-base"] },
	pressed: { backgroundColor: tokens["color-greyBlue--dark"] },
	pressedBody: { opacity: tokens["opacity-pressed"] },
	pressableFullWidth: { alignSelf: "stretch" },
	// Lets a label that doesn't fit wrap, instead of leaving the screen.
	pressableFitToLabel: { flexShrink: 1 },
	pressableFullHeight: { flexGrow: 1, flexShrink: 0 },

	body: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "center",
		overflow: "hidden",
		paddingVertical: tokens["space-small"],
		borderRadius: tokens["radius-base"],
		borderWidth: tokens["border-base"],
	},
	// These heights and margins are part of the design.
	base: { minHeight: baseButtonHeight, paddingHorizontal: tokens["space-larger"] },
	small: { minHeight: smallButtonHeight, paddingHorizontal: tokens["space-large"] },

	work: filledWith(tokens, "color-interactive"),
	learning: filledWith(tokens, "color-interactive--subtle"),
	destructive: filledWith(tokens, "color-destructive"),
	cancel: { backgroundColor: tokens["color-surface"], borderColor: tokens["color-border"] },

	primary: {},
	secondary: { backgroundColor: tokens["color-surface"], borderColor: tokens["color-border"] },
	tertiary: { backgroundColor: tokens["color-surface"], borderColor: "transparent" },
	secondaryCancel: { borderColor: "transparent" },

	disabled: {
		backgroundColor: tokens["color-disabled--secondary"],
		borderColor: tokens["color-disabled--secondary"],
	},
	/** Aligned with the texts around it. */
	smallTertiary: {
		justifyContent: "flex-start",
		minWidth: 44,
		paddingHorizontal: 0,
		borderLeftWidth: 0,
		borderRightWidth: 0,
	},
	// With less, the label of one of two buttons side by side would touch the outline instead of wrapping.
	fullWidth: { paddingHorizontal: tokens["space-smaller"] + tokens["space-minuscule"] },
	fullHeight: { flexGrow: 1, flexShrink: 0 },

	content: { flexDirection: "row", flexShrink: 1, minHeight: tokens["space-large"] },
	contentWithIcon: { paddingStart: tokens["space-large"] },
	contentWithIconAndLabel: { paddingStart: tokens["space-large"] + tokens["space-small"] },
	icon: { position: "absolute", start: 0, top: 0, bottom: 0, justifyContent: "center" },
	label: { flexGrow: 1, flexShrink: 1, justifyContent: "center" },
}));
