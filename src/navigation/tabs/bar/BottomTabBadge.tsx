import { useIntl } from "react-intl";
import { CountBadge } from "@/components/NavigationHeader";
import { messages } from "./messages";

/** The number of items waiting behind a tab, up to 99. */
export function BottomTabBadge({ count }: { count: number }) {
	const { formatMessage } = useIntl();
	return (
		<CountBadge
			count={Math.min(count, 99)}
			size="smallest"
			accessibilityLabel={formatMessage(messages.badgeCountA11yLabel)}
			position={{ top: -4, right: -8 }}
		/>
	);
}
