import { scaleLength } from "../platform/scaleLength";
import { buildThemedStyles, scaleText } from "../theme";

export const useStyles = buildThemedStyles((tokens) => ({
	pressable: {
		flexGrow: 1,
		flexShrink: 1,
		justifyContent: "center",
		minHeight: scaleLength(tokens["space-largest"] + tokens["space-small"]),
		paddingRight: tokens["space-small"],
		borderRadius: tokens["radius-base"],
	},
	underLabel: {
		paddingTop: scaleLength(
			tokens["typography--lineHeight-tight"] + tokens["space-smaller"] + tokens["space-smallest"],
		),
		paddingBottom: tokens["space-smaller"],
	},
	text: {
		minHeight: 0,
		flexGrow: 0,
		...scaleText({ lineHeight: tokens["typography--lineHeight-base"] }),
	},
	pressed: { opacity: tokens["opacity-pressed"] },
}));
