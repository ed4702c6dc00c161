import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { tokens } from "@/tessaline";
import { InputDateTime } from "./InputDateTime";
import { InputTimeRange, type InputTimeRangeProps } from "./InputTimeRange";
import { messages } from "./messages";

interface Props extends Pick<InputTimeRangeProps, "startTime" | "endTime" | "handleTimeChange"> {
	/** The day begins a series. */
	isRepeating?: boolean;
	startDate?: Date;
	/** Gets nothing when the day is cleared; the times are then no longer asked for. */
	handleStartDateChange: (startDate: Date | undefined) => void;
	timeDisabled?: boolean;
}

/** A day, and once it is set, from when to when. */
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
