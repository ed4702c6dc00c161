import { scaleLength } from "../platform/scaleLength";
import { buildThemedStyles } from "../theme";

export const useStyles = buildThemedStyles((tokens) => ({
	row: { width: "100%", flexDirection: "row", padding: tokens["space-base"] },
	icon: {
		justifyContent: "center",
		height: scaleLength(tokens["space-large"]),
		paddingEnd: tokens["space-slim"],
	},
	content: { flex: 1 },
	/** Aligns the first line of text with the icons. */
	besideIcon: { paddingTop: tokens["space-smallest"] },
	title: { paddingBottom: tokens["space-smaller"] },
	actionIcon: {
		justifyContent: "center",
		height: scaleLength(tokens["space-large"]),
		paddingStart: tokens["space-small"],
	},
	divider: { paddingHorizontal: tokens["space-base"] },
	dividerBesideIcon: {
		paddingLeft: tokens["space-base"] + tokens["space-large"] + tokens["space-slim"],
	},
}));
