/*
 * Shows a date or a time of day as subdued text, formatted by the account's hooks.
 */
import { memo } from "react";
import { type DateFormatName, useFormattedDate, useFormattedTime } from "@/hooks/useAccountFormats";
import { Text } from "@/tessaline";

interface FormatDateProps {
	date: Date;
	format?: DateFormatName;
}

export function FormatDate({ date, format }: FormatDateProps) {
	const formatDate = useFormattedDate();
	// Without a `format`, the choice is left to `formatDate`.
	return <Text variation="subdued">{formatDate(date, format)}</Text>;
}

/** The time of day, in the account's zone and format. */
export const FormatTime = memo(function FormatTime({ time }: { time: Date | string | number }) {
	// `memo` compares `time` by identity, so an equal but new `Date` renders again.
	const formatTime = useFormattedTime();
	return (
		<Text level="textSupporting" variation="subdued">
			{formatTime(new Date(time))}
		</Text>
	);
});
