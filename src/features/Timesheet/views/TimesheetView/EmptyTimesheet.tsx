import { isSameDay } from "date-fns";
import { useIntl } from "react-intl";
import { ScrollView } from "react-native";
import { getLocale } from "@/hooks/useAccountFormats";
import { refreshControl, usePullToRefresh } from "@/hooks/usePullToRefresh";
import { useToday } from "@/providers/Account";
import { EmptyState } from "@/tessaline";
import { formatDay } from "@/utils/format";
import { messages } from "./messages";

interface Props {
	selectedDate: Date;
	refetch: () => unknown;
}

/** Shown if the service has confirmed that the day has no entries. */
export function EmptyTimesheet({ selectedDate, refetch }: Props) {
	const { formatMessage, locale } = useIntl();
	const today = useToday();
	const pullToRefresh = usePullToRefresh(refetch);
	const isToday = isSameDay(selectedDate, today);
	// A calendar date, so it is the same in every time zone.
	const date = formatDay(selectedDate, "MMM dd", getLocale(locale));
	return (
		<ScrollView refreshControl={refreshControl(pullToRefresh)}>
			<EmptyState
				icon="timer"
				iconColor="informative"
				title={
					isToday
						? formatMessage(messages.emptyTimeSheetHeaderToday)
						: formatMessage(messages.emptyTimeSheetHeaderOtherDay, { date })
				}
				description={formatMessage(
					isToday ? messages.emptyTimeSheetSubtextToday : messages.emptyTimeSheetSubtextNonToday,
				)}
			/>
		</ScrollView>
	);
}
