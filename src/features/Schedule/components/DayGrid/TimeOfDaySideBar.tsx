import { memo } from "react";
import { View } from "react-native";
import { useAccountTimeInfo } from "@/hooks/useAccountFormats";
import { buildThemedStyles, Typography } from "@/tessaline";
import {
	HOUR_HEIGHT,
	SCHEDULE_GRID_EMPTY_TOPBOX,
	SCHEDULE_GRID_FLEX_BASIS,
} from "../../utils/constants";

const LABEL_HEIGHT = 20;
const hours = Array.from({ length: 24 }, (_, hour) => hour);

/** "9 AM", or "9:00" for an account with a 24-hour clock. */
export function getTime(hour: number, accountTimeFormat: string): string {
	if (accountTimeFormat.includes("H")) return `${hour}:00`;
	const hourOfHalfDay = hour % 12 || 12;
	return `${hourOfHalfDay} ${hour < 12 ? "AM" : "PM"}`;
}

/** The hours beside the grid, each centred on its line. */
export const TimeOfDaySideBar = memo(function TimeOfDaySideBar() {
	const styles = useStyles();
	const { accountTimeFormat } = useAccountTimeInfo();
	return (
		<View style={styles.bar}>
			{hours.map((hour) => (
				<View key={hour} style={styles.hour}>
					<Typography
						size="smaller"
						lineHeight="tight"
						color="textSecondary"
						align="center"
						allowFontScaling={false}
						selectable={false}
						// The free half hours beside them have labels of their own.
						hideFromScreenReader
					>
						{getTime(hour, accountTimeFormat)}
					</Typography>
				</View>
			))}
		</View>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	bar: {
		width: SCHEDULE_GRID_FLEX_BASIS,
		height: SCHEDULE_GRID_EMPTY_TOPBOX + 24 * HOUR_HEIGHT,
		paddingTop: SCHEDULE_GRID_EMPTY_TOPBOX - LABEL_HEIGHT / 2,
		borderRightWidth: tokens["border-base"],
		borderRightColor: tokens["color-border"],
	},
	hour: { height: HOUR_HEIGHT },
}));
