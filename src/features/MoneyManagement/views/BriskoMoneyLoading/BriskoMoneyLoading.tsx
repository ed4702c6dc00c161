import { useIntl } from "react-intl";
import { LoadAndError, type ViewError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { messages } from "./messages";

interface BriskoMoneyLoadingProps {
	loading: boolean;
	error: ViewError;
	onRetry: () => Promise<unknown>;
}

/** Shown while the status of the account is unknown. */
export function BriskoMoneyLoading({ loading, error, onRetry }: BriskoMoneyLoadingProps) {
	const { formatMessage } = useIntl();
	return (
		<>
			<NavigationHeader
				title={formatMessage(messages.pageTitle)}
				withoutBackButton={loading}
				withStickyOverviewHeader
			/>
			<LoadAndError loading={loading} error={loading ? undefined : error} onRetry={onRetry} />
		</>
	);
}
