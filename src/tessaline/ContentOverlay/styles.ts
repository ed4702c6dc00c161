import { buildThemedStyles } from "../theme";

export const useStyles = buildThemedStyles((tokens) => ({
	header: {
		flexDirection: "row",
		alignItems: "center",
		minHeight: tokens["space-extravagant"],
		paddingTop: tokens["space-base"],
		borderTopLeftRadius: tokens["radius-larger"],
		borderTopRightRadius: tokens["radius-larger"],
		zIndex: tokens["elevation-base"],
	},
	/** Aligns the icon within the button with the side margin. */
	headerWithCloseButton: { paddingRight: tokens["space-smaller"] + tokens["space-smallest"] },
	headerShadow: tokens["shadow-base"],
	handle: {
		position: "absolute",
		top: tokens["space-small"],
		left: "50%",
		marginLeft: -tokens["space-largest"] / 2,
		width: tokens["space-largest"],
		height: tokens["space-smaller"] + tokens["space-smallest"],
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-border"],
	},
	title: {
		flex: 1,
		justifyContent: "center",
		paddingLeft: tokens["space-base"],
		paddingRight: tokens["space-base"],
	},
	titleBesideCloseButton: { paddingRight: tokens["space-smaller"] },
	fullHeight: { flex: 1 },
}));
