import { useIntl } from "react-intl";
import { useFormattedDate, useFormattedTime } from "@/hooks/useAccountFormats";
import { useAccountContext } from "@/providers/Account";

/** The account's time zone, with its current date and time. */
export function useFormatAccountTime() {
	const { locale } = useIntl();
	const { account } = useAccountContext();
	const formatDate = useFormattedDate();
	const formatTime = useFormattedTime();
	const formatAccountTime = (): string => {
		const now = new Date();
		return `${account.timezone.name}\n${formatDate(now, "accountFormat", locale)} at ${formatTime(now)}`;
	};
	return { formatAccountTime };
}
