import { buildThemedStyles } from "../theme";

export const useStyles = buildThemedStyles((tokens) => ({
	row: { width: "100%", flexDirection: "row", padding: tokens["space-base"] },
	icon: { paddingEnd: tokens["space-small"] },
	content: { flex: 1 },
	/** The first line of text sits level with the icons. */
	besideIcon: { paddingTop: tokens["space-smallest"] },
	title: { paddingBottom: tokens["space-smaller"] },
	actionIcon: { paddingStart: tokens["space-small"] },
	divider: { paddingHorizontal: tokens["space-base"] },
}));
