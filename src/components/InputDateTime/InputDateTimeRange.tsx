import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { tokens } from "@/tessaline";
import { InputDateTime } from "./InputDateTime";
import { InputTimeRange, type InputTimeRangeProps } from "./InputTimeRange";
import { messages } from "./messages";
import type { TimeRange } from "./timeRange";

interface Props extends TimeRange, Pick<InputTimeRangeProps, "handleTimeChange"> {
	/** The day is the first one of a series. */
	isRepeating?: boolean;
	startDate?: Date;
	/** Called with undefined when the day is cleared, which hides the times. */
	handleStartDateChange: (startDate: Date | undefined) => void;
	timeDisabled?: boolean;
}

/** A day and, once it is set, the start and end times. */
export function InputDateTimeRange({
	isRepeating = false,
	startDate,
	handleStartDateChange,
	timeDisabled = false,
	...times
}: Props) {
	const { formatMessage } = useIntl();
	const label = isRepeating ? messages.startDatePlaceholder : messages.datePlaceholder;
	return (
		<View style={styles.fields}>
			<InputDateTime
				variant="date"
				value={startDate}
				onChange={handleStartDateChange}
				placeholder={formatMessage(label)}
				emptyValueLabel={formatMessage(messages.unscheduledPlaceholder)}
				clearable={startDate ? "always" : "never"}
			/>
			{startDate ? (
				<InputTimeRange {...times} dateReference={startDate} disabled={timeDisabled} />
			) : null}
		</View>
	);
}

const styles = StyleSheet.create({ fields: { gap: tokens["space-base"] } });
