import { buildThemedStyles } from "../theme";

export const useStyles = buildThemedStyles((tokens) => ({
	layer: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0, pointerEvents: "auto" },
	overlay: {
		position: "absolute",
		top: 0,
		right: 0,
		bottom: 0,
		left: 0,
		backgroundColor: tokens["color-overlay"],
		opacity: 0,
	},
	menu: {
		position: "absolute",
		width: 208,
		paddingHorizontal: tokens["space-smaller"],
		paddingVertical: tokens["space-small"],
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface"],
		...tokens["shadow-high"],
	},
	option: {
		minHeight: 44,
		justifyContent: "center",
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
		borderRadius: tokens["radius-large"],
	},
	pressed: { opacity: tokens["opacity-pressed"] },
}));
