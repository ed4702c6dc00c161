import { buildThemedStyles } from "../theme";

export const useStyles = buildThemedStyles((tokens) => ({
	handleArea: {
		alignItems: "center",
		paddingTop: tokens["space-slim"],
		paddingBottom: tokens["space-slim"],
	},
	handle: {
		width: 40,
		height: tokens["space-smaller"] + tokens["space-minuscule"],
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-greyBlue--light"],
	},
	heading: {
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-slim"],
	},
	divider: {
		marginHorizontal: tokens["space-base"],
		marginVertical: tokens["space-small"],
	},
	option: {
		flexDirection: "row",
		alignItems: "center",
		minHeight: 52,
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
		columnGap: tokens["space-slim"],
	},
	optionText: { flexShrink: 1 },
}));
