import { useIntl } from "react-intl";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { EmptyState } from "@/tessaline";
import { messages } from "./messages";

export function PaymentsSettingsErrorFallback({ onRefreshPress }: { onRefreshPress: () => void }) {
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
