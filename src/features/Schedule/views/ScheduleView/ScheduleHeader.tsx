/*
 * Renders the bar at the top of the schedule: a month title without a back button, and a row of
 * actions. The today button calls the store's setter directly, while the filter button opens
 * another route. Both take their labels from the messages catalogue, since an icon alone gives a
 * screen reader nothing to read.
 */
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { BriskoAIButton, NavigationHeader } from "@/components/NavigationHeader";
import { ScheduleNavigator } from "@/components/ScheduleNavigator";
import { open, SCHEDULE_FILTER_VIEW_ROUTE } from "@/navigation/routes";
import { useSelectToday } from "@/providers/ScheduleStore";
import { IconButton } from "@/tessaline";
import { messages } from "./messages";

/**
 * Kept at module level so that its identity is stable; a component created inside ScheduleHeader
 * would be a new type on every render, and React could remount the title.
 */
const MonthTitle = () => <ScheduleNavigator format="LLLL" />;

export function ScheduleHeader() {
	const { formatMessage } = useIntl();
	// Here and not in the header, which is outside the schedule's scroll position.
	const selectToday = useSelectToday();
	return (
		<NavigationHeader
			withoutBackButton
			headerTitle={MonthTitle}
			action={
				<View style={styles.row}>
					<IconButton
						name="today"
						color="heading"
						accessibilityLabel={formatMessage(messages.today)}
						onPress={selectToday}
					/>
					<View testID="scheduleFilter">
						<IconButton
							name="filter"
							color="heading"
							accessibilityLabel={formatMessage(messages.filter)}
							onPress={() => open(SCHEDULE_FILTER_VIEW_ROUTE)}
						/>
					</View>
					<BriskoAIButton />
				</View>
			}
		/>
	);
}

const styles = StyleSheet.create({ row: { flexDirection: "row" } });
