import { useIntl } from "react-intl";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { EmptyState } from "@/tessaline";
import { messages } from "./messages";

/** Shown instead of the form when its options can't be loaded. */
export function ExpenseErrorFeedback({ onRefreshPress }: { onRefreshPress: () => void }) {
	const { formatMessage } = useIntl();
	const isOnline = useIsDeviceOnline();
	if (!isOnline)
		return (
			<EmptyState
				icon="offline"
				title={formatMessage(messages.offlineTitle)}
				description={formatMessage(messages.offlineDescription)}
			/>
		);
	return (
		<EmptyState
			icon="alert"
			title={formatMessage(messages.loadFailTitle)}
			description={formatMessage(messages.loadFailDescription)}
			primaryAction={{ label: formatMessage(messages.refreshLabel), onPress: onRefreshPress }}
		/>
	);
}
