import { scaleLength } from "../platform/scaleLength";
import { buildThemedStyles } from "../theme";

export const useStyles = buildThemedStyles((tokens) => {
	const labelTop = tokens["space-small"] - tokens["space-smallest"];
	const clearWidth = tokens["space-smaller"] + tokens["space-larger"];
	return {
		frame: { flexDirection: "column", justifyContent: "flex-start" },
		focused: {
			borderColor: tokens["color-interactive"],
			boxShadow: `0 0 0 1px ${tokens["color-interactive"]}`,
		},
		invalid: { borderColor: tokens["color-critical"] },
		focusedInvalid: { boxShadow: `0 0 0 1px ${tokens["color-critical"]}` },
		disabled: { backgroundColor: tokens["color-disabled--secondary"] },
		narrow: { maxWidth: "90%" },
		row: { flexDirection: "row", alignItems: "center", width: "100%", flexGrow: 1 },
		inputArea: {
			flexDirection: "row",
			flex: 1,
			justifyContent: "flex-start",
			alignSelf: "stretch",
		},
		label: {
			position: "absolute",
			top: 0,
			right: 0,
			bottom: 0,
			left: 0,
			justifyContent: "center",
			marginRight: tokens["space-small"],
			zIndex: 1,
		},
		miniLabel: {
			bottom: "auto",
			paddingTop: scaleLength(labelTop),
			maxHeight: scaleLength(tokens["typography--lineHeight-base"] + tokens["space-smaller"]),
		},
		miniLabelBesideClear: { marginRight: clearWidth },
		glimmers: {
			position: "absolute",
			top: tokens["space-base"],
			bottom: tokens["space-base"],
			left: 0,
			right: 0,
			zIndex: 1,
			gap: tokens["space-small"],
			paddingTop: tokens["space-small"],
			paddingRight: tokens["space-large"],
			backgroundColor: tokens["color-surface"],
			borderRadius: tokens["radius-base"],
			overflow: "hidden",
		},
		glimmersUnderLabel: {
			top: scaleLength(tokens["space-large"]),
			bottom: tokens["space-smaller"],
			paddingTop: tokens["space-base"] - tokens["space-smaller"],
		},
		endContent: { flexDirection: "row", zIndex: 1 },
		spinner: { justifyContent: "center", paddingRight: tokens["space-small"] },
		toolbar: {
			flexDirection: "row",
			gap: tokens["space-small"],
			paddingBottom: tokens["space-small"],
		},
		affix: { flexDirection: "row" },
		affixUnderLabel: {
			top: scaleLength(tokens["typography--fontSize-small"] / 2),
			right: 0,
			bottom: 0,
			left: 0,
			paddingTop: scaleLength(labelTop),
		},
		prefix: { flexDirection: "row", zIndex: 1, pointerEvents: "none" },
		prefixIcon: { justifyContent: "center", paddingRight: tokens["space-small"] },
		prefixLabel: {
			justifyContent: "center",
			paddingTop: tokens["space-minuscule"],
			paddingRight: tokens["space-minuscule"],
		},
		suffixIcon: {
			justifyContent: "center",
			alignItems: "center",
			minWidth: 44,
			paddingRight: tokens["space-small"],
		},
		suffixIconMargin: { marginLeft: tokens["space-small"] + tokens["space-smaller"] },
		suffixLabel: {
			justifyContent: "center",
			paddingTop: tokens["space-minuscule"],
			paddingRight: tokens["space-small"],
		},
		suffixLabelMargin: { marginLeft: tokens["space-smallest"] },
		pressed: { opacity: tokens["opacity-pressed"] },
		clear: {
			flexDirection: "row",
			alignSelf: "center",
			alignItems: "center",
			justifyContent: "center",
			width: clearWidth,
			height: "100%",
		},
		clearCircle: {
			alignItems: "center",
			justifyContent: "center",
			width: tokens["space-large"],
			height: tokens["space-large"],
			borderRadius: tokens["radius-circle"],
			backgroundColor: tokens["color-surface--background"],
		},
		clearMargin: { marginRight: tokens["space-small"] },
	};
});
