import { useIntl } from "react-intl";
import { getLocale } from "@/hooks/useAccountFormats";
import { Text } from "@/tessaline";
import { formatWeeklyDateRange } from "@/utils/format";
import { messages } from "../messages";
import type { DateRange } from "../utils/dateRanges";

/** "This week (May 4 - 10)" */
export function ThisWeek({ dateRange }: { dateRange: DateRange }) {
	const { formatMessage, locale } = useIntl();
	return (
		<Text level="textSupporting" variation="textSecondary">
			{`${formatMessage(messages.thisWeek)} (${formatWeeklyDateRange(dateRange, getLocale(locale))})`}
		</Text>
	);
}
