import { useLayoutEffect } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { InputNumber, Option, Select, tokens } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";
import {
	DEFAULT_DURATION_UNIT,
	DEFAULT_DURATION_VALUE,
	DurationPeriod,
	MAX_DURATION_VALUE_YEARS,
	MIN_DURATION_VALUE,
} from "./options";

/** A string while the typed text isn't a number. */
type DurationValue = number | string;

/** The number in a typed text. A text without one stays as it is. */
function readNumber(typed: DurationValue): DurationValue {
	const number = Number(String(typed).replace(/[^\d.]/g, ""));
	return number || typed;
}

/** Corrects a number that isn't a valid duration. */
const toWholeDuration = (value: number) =>
	Math.max(MIN_DURATION_VALUE, Math.floor(Math.abs(value)));

interface ScheduleDurationProps {
	durationValue: DurationValue;
	durationUnit: DurationPeriod;
	onChangeValue: (value: DurationValue) => void;
	onChangeUnit: (unit: DurationPeriod) => void;
}

/** A duration: a number and its unit. */
export function ScheduleDuration({
	durationValue,
	durationUnit = DEFAULT_DURATION_UNIT,
	onChangeValue,
	onChangeUnit,
}: ScheduleDurationProps) {
	const { formatMessage } = useIntl();
	const latestOnChangeValue = useLatest(onChangeValue);
	const isTooLong =
		durationUnit === DurationPeriod.Years && Number(durationValue) > MAX_DURATION_VALUE_YEARS;
	useLayoutEffect(() => {
		if (isTooLong) latestOnChangeValue.current(MAX_DURATION_VALUE_YEARS);
	}, [isTooLong]);

	const correctValue = () => {
		const number = Number(durationValue);
		if (Number.isNaN(number)) return;
		const wholeDuration = toWholeDuration(number);
		if (wholeDuration !== durationValue) onChangeValue(wholeDuration);
	};
	const count = Number(durationValue) || 0;
	return (
		<View style={styles.row}>
			<View style={styles.field}>
				<InputNumber
					name="durationValue"
					placeholder={formatMessage(messages.duration)}
					accessibilityLabel={formatMessage(messages.durationValueA11yLabel)}
					keyboard="decimal-pad"
					clearable="never"
					value={durationValue}
					defaultValue={DEFAULT_DURATION_VALUE}
					transform={{ output: (typed) => readNumber(typed ?? "") }}
					onChange={(value) => onChangeValue(value ?? "")}
					onBlur={correctValue}
				/>
			</View>
			<View style={styles.field}>
				<Select
					name="durationUnit"
					label={formatMessage(messages.durationUnit)}
					accessibilityLabel={formatMessage(messages.durationUnitSelectA11yLabel)}
					value={durationUnit}
					onChange={(unit) => onChangeUnit(unit as DurationPeriod)}
				>
					<Option value={DurationPeriod.Days}>{formatMessage(messages.days, { count })}</Option>
					<Option value={DurationPeriod.Weeks}>{formatMessage(messages.weeks, { count })}</Option>
					<Option value={DurationPeriod.Months}>{formatMessage(messages.months, { count })}</Option>
					<Option value={DurationPeriod.Years}>{formatMessage(messages.years, { count })}</Option>
				</Select>
			</View>
		</View>
	);
}

const styles = StyleSheet.create({
	row: { flexDirection: "row", gap: tokens["space-small"] },
	field: { flex: 1 },
});
