import { buildThemedStyles } from "../theme";

export const useStyles = buildThemedStyles((tokens) => ({
	frame: { paddingLeft: 0 },
	content: {
		flexDirection: "column",
		justifyContent: "center",
		marginVertical: 0,
		paddingVertical: tokens["space-smaller"] + tokens["space-smallest"],
		borderWidth: 0,
		backgroundColor: "transparent",
	},
	row: {
		flexDirection: "row",
		alignItems: "center",
		paddingRight: tokens["space-small"],
	},
	value: { flexGrow: 1, flexShrink: 1, paddingRight: tokens["space-larger"] },
	arrow: {
		position: "absolute",
		top: 0,
		bottom: 0,
		right: tokens["space-small"],
		justifyContent: "center",
	},
}));
