import { useIntl } from "react-intl";
import { CountBadge } from "./CountBadge";
import { messages } from "./messages";

/** The number on a header's button. */
export function NavigationHeaderBadge({ count }: { count: number }) {
	const { formatMessage } = useIntl();
	return (
		<CountBadge
			count={count}
			size="smaller"
			accessibilityLabel={formatMessage(messages.notificationCountA11YLabel)}
			position={{ top: 2, right: 2 }}
		/>
	);
}
