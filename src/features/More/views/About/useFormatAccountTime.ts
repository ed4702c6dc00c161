import { useIntl } from "react-intl";
import { useFormattedDate, useFormattedTime } from "@/hooks/useAccountFormats";
import { useAccountContext } from "@/providers/Account";

/** The account's time zone, with its current date and time. */
export function useFormatAccountTime() {
	const { locale } = useIntl();
	const timeZone = useAccountContext().account.timezone.name;
	const formatDate = useFormattedDate();
	const formatTime = useFormattedTime();
	const formatAccountTime = (): string => {
		const now = new Date();
		return `${timeZone}\n${formatDate(now, undefined, locale)} at ${formatTime(now)}`;
	};
	return { formatAccountTime };
}
