import { useIntl } from "react-intl";
import { arrivalWindowMessages as messages } from "./messages";

interface ArrivalWindowTimeOption {
	/** The short label for chips. */
	label: string;
	/** In minutes; 0 is none. */
	value: number;
	longLabel: string;
}

/** The lengths of arrival windows to choose from. The first one is none. */
export function useArrivalWindowTimeOptions(): ArrivalWindowTimeOption[] {
	const { formatMessage } = useIntl();
	const noWindowLabel = formatMessage(messages.noArrivalWindow);
	const minutes = [15, 30].map((duration) => ({
		label: formatMessage(messages.minutesShort, { duration }),
		value: duration,
		longLabel: formatMessage(messages.minutesLong, { duration }),
	}));
	const hours = [1, 2, 3, 4].map((duration) => ({
		label: formatMessage(messages.hoursShort, { duration }),
		value: duration * 60,
		longLabel: formatMessage(messages.hoursLong, { duration }),
	}));
	return [{ label: noWindowLabel, value: 0, longLabel: noWindowLabel }, ...minutes, ...hours];
}
