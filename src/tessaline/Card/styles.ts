import { scaleLength } from "../platform/scaleLength";
import { buildThemedStyles } from "../theme";

export const useStyles = buildThemedStyles((tokens) => {
	const headerInset = tokens["space-small"] + tokens["space-smaller"];
	return {
		card: { width: "100%", backgroundColor: tokens["color-surface"] },
		low: tokens["shadow-low"],
		base: tokens["shadow-base"],
		high: tokens["shadow-high"],
		none: {},

		header: {
			flexDirection: "row",
			alignItems: "flex-start",
			paddingTop: headerInset,
			paddingHorizontal: tokens["space-base"],
		},
		/** Extends the touch area into the content below, without moving it. */
		pressableHeader: {
			zIndex: 1,
			paddingBottom: tokens["space-small"],
			marginBottom: -tokens["space-small"],
		},
		headerAlone: { paddingBottom: headerInset },
		title: { flex: 1 },
		actionItem: {
			flexDirection: "row",
			alignItems: "center",
			minHeight: scaleLength(tokens["typography--lineHeight-base"]),
			paddingStart: tokens["space-small"],
		},

		footer: {
			minHeight: tokens["space-largest"],
			alignItems: "center",
			justifyContent: "center",
		},
	};
});
