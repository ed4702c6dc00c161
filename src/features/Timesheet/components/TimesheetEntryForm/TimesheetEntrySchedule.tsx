import { TZDate } from "@date-fns/tz";
import { isSameDay } from "date-fns";
import { format } from "date-fns/format";
import { useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { timesSideBySide as styles } from "@/components/InputDateTime";
import { getLocale, useAccountDateInfo } from "@/hooks/useAccountFormats";
import { InputTime, Text } from "@/tessaline";
import type { Schedule } from "../../utils/timesheetSchedule";
import { messages } from "./messages";

interface Props extends Schedule {
	onChangeStart: (start: Date) => void;
	onChangeEnd: (end: Date) => void;
}

/** The entry's start and end time. Shows the dates if the entry spans two days, or did when the form opened. */
export function TimesheetEntrySchedule({ startDate, endDate, onChangeStart, onChangeEnd }: Props) {
	const { formatMessage, locale } = useIntl();
	const { timeZoneName } = useAccountDateInfo();
	const zonedStart = new TZDate(+startDate, timeZoneName);
	const zonedEnd = new TZDate(+endDate, timeZoneName);
	const isOneDay = isSameDay(zonedStart, zonedEnd);
	const [wasOneDay] = useState(isOneDay);
	const showsDates = !isOneDay || !wasOneDay;
	const renderDate = (date: TZDate) => (
		<Text level="textSupporting" variation="subdued">
			{format(date, "PP", { locale: getLocale(locale) })}
		</Text>
	);
	return (
		<View style={styles.row}>
			<View style={styles.column}>
				<InputTime
					placeholder={formatMessage(messages.startTime)}
					type="granular"
					clearable="never"
					value={startDate}
					onChange={(picked) => picked && onChangeStart(picked)}
				/>
				{showsDates ? renderDate(zonedStart) : null}
			</View>
			<View style={styles.column}>
				<InputTime
					placeholder={formatMessage(messages.endTime)}
					type="granular"
					clearable="never"
					showIcon={false}
					value={endDate}
					onChange={(picked) => picked && onChangeEnd(picked)}
				/>
				{showsDates ? renderDate(zonedEnd) : null}
			</View>
		</View>
	);
}
