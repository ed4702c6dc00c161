import { buildThemedStyles } from "@/tessaline";

/** The height of each row, including the title and the weekdays. */
export const CALENDAR_CELL_HEIGHT = 40;

interface DayState {
	isSelected: boolean;
	isCurrentDate: boolean;
}

export function getTextColor({ isSelected, isCurrentDate }: DayState) {
	if (isSelected) return "color-surface";
	return isCurrentDate ? "color-interactive" : "color-text";
}

export const useStyles = buildThemedStyles((tokens) => ({
	calendar: { backgroundColor: tokens["color-surface"] },
	header: {
		height: CALENDAR_CELL_HEIGHT,
		flexDirection: "row",
		alignItems: "center",
		paddingStart: tokens["space-base"],
		paddingEnd: tokens["space-smaller"],
	},
	title: { flex: 1 },
	mirrored: { transform: [{ scaleX: -1 }] },
	grid: { paddingHorizontal: tokens["space-base"], paddingBottom: tokens["space-base"] },
	row: { flexDirection: "row" },
	cell: {
		flex: 1,
		height: CALENDAR_CELL_HEIGHT,
		alignItems: "center",
		justifyContent: "center",
		borderWidth: tokens["border-thick"],
		borderColor: "transparent",
	},
	otherMonth: {
		backgroundColor: tokens["color-surface--background"],
		borderColor: tokens["color-surface--background"],
	},
	// As in the strip of days, the selected day is dark.
	selected: {
		backgroundColor: tokens["color-heading"],
		borderColor: tokens["color-heading"],
	},
	todayBar: {
		position: "absolute",
		bottom: 5,
		width: "35%",
		height: 2,
	},
	checkmark: { position: "absolute", top: -4, right: 2 },
}));
