import { memo } from "react";
import { useIntl } from "react-intl";
import { Pressable, View } from "react-native";
import { Typography, useTessalineTheme } from "@/tessaline";
import { startProfilingFlow } from "@/utils/profiling";
import { getSelectableDayProps } from "./dayAccessibility";
import type { GridDay } from "./monthGrid";
import { getTextColor, useStyles } from "./styles";

interface Props extends Omit<GridDay, "date"> {
	/** A number of milliseconds, since an equal `Date` object would rerender the cell. */
	time: number;
	shouldShowCheckmark: boolean;
	onSelectDate: (date: Date) => void;
}

export const DayCell = memo(function DayCell({
	time,
	inMonth,
	isSelected,
	isCurrentDate,
	shouldShowCheckmark,
	onSelectDate,
	...corners
}: Props) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	const { locale } = useIntl();
	return (
		<Pressable
			{...getSelectableDayProps({ date: time, isSelected, locale })}
			onPress={() => {
				startProfilingFlow("SCHEDULE_SELECT_DATE");
				onSelectDate(new Date(time));
			}}
			style={({ pressed }) => [
				styles.cell,
				!inMonth && styles.otherMonth,
				isSelected && styles.selected,
				{
					borderTopLeftRadius: corners.topLeft,
					borderTopRightRadius: corners.topRight,
					borderBottomLeftRadius: corners.bottomLeft,
					borderBottomRightRadius: corners.bottomRight,
					opacity: pressed ? tokens["opacity-pressed"] : 1,
				},
			]}
		>
			{shouldShowCheckmark ? (
				<View style={styles.checkmark} testID="checkmark">
					{isSelected ? (
						<Typography color="onPrimary" size="small" allowFontScaling={false}>
							✓
						</Typography>
					) : null}
				</View>
			) : null}
			<Typography
				fontWeight={isSelected ? "semiBold" : "regular"}
				allowFontScaling={false}
				selectable={false}
				UNSAFE_style={{ textStyle: { color: tokens[getTextColor({ isSelected, isCurrentDate })] } }}
			>
				{new Date(time).getDate()}
			</Typography>
			{isCurrentDate ? (
				<View
					style={[
						styles.todayBar,
						{ backgroundColor: tokens[isSelected ? "color-surface" : "color-interactive"] },
					]}
				/>
			) : null}
		</Pressable>
	);
});
