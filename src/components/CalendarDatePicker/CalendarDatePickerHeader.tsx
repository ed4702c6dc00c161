import { format } from "date-fns/format";
import { memo } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { getLocale } from "@/hooks/useAccountFormats";
import { Heading, IconButton } from "@/tessaline";
import { messages } from "./messages";
import { useStyles } from "./styles";

interface Props {
	/** 0 to 11. */
	month: number;
	year: number;
	/** Called with the first day of the month to show. */
	onChange: (date: Date) => void;
}

export const CalendarDatePickerHeader = memo(function CalendarDatePickerHeader({
	month,
	year,
	onChange,
}: Props) {
	const { formatMessage, locale } = useIntl();
	const styles = useStyles();
	return (
		<View style={styles.header}>
			<View style={styles.title}>
				<Heading level="heading" allowFontScaling={false}>
					{format(new Date(year, month), "MMMM yyyy", { locale: getLocale(locale) })}
				</Heading>
			</View>
			{/* The kit's left arrow means "back", so this is the right arrow, mirrored. */}
			<View style={styles.mirrored}>
				<IconButton
					name="arrowRight"
					color="green"
					accessibilityLabel={formatMessage(messages.previousMonth)}
					onPress={() => onChange(new Date(year, month - 1))}
				/>
			</View>
			<IconButton
				name="arrowRight"
				color="green"
				accessibilityLabel={formatMessage(messages.nextMonth)}
				onPress={() => onChange(new Date(year, month + 1))}
			/>
		</View>
	);
});
