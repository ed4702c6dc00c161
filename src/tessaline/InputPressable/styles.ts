import { scaleLength } from "../platform/scaleLength";
import { buildThemedStyles } from "../theme";

export const useStyles = buildThemedStyles((tokens) => ({
	pressable: {
		flexGrow: 1,
		flexShrink: 1,
		justifyContent: "center",
		minHeight: scaleLength(tokens["space-largest"] + tokens["space-small"]),
		paddingRight: tokens["space-small"],
	},
	underLabel: {
		paddingTop: scaleLength(
			tokens["typography--fontSize-small"] + tokens["space-smaller"] + tokens["space-smallest"],
		),
		paddingBottom: tokens["space-smaller"] + tokens["space-smallest"],
	},
	text: { minHeight: 0, flexGrow: 0 },
	pressed: { opacity: tokens["opacity-pressed"] },
}));
