import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { retryFunctionFor } from "@/graphql/recovery";
import { commonMessages } from "@/intl";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { Banner } from "@/tessaline";
import { isNetworkFailure } from "@/utils/network";
import { getErrorMessage, isConnectionError, type ViewError } from "./getErrorMessage";
import { useInternalLoadAndErrorStateContext } from "./LocalErrorProvider";
import { messages } from "./messages";

export interface ErrorBannerProps {
	error?: ViewError;
	/** Fetches again. Not needed for a query that couldn't reach the service, which has its own retry. */
	onRetry?: () => Promise<unknown>;
	/** Also shows errors that a component below has reported through `LocalErrorProvider`. */
	enableContext?: boolean;
	/** The screen shows data that the phone has kept. */
	hasData?: boolean;
}

/** Leaves out that the service can't be reached if data is shown and the offline banner says so already. */
export function useErrorToShow<Failure>(
	error: Failure | undefined,
	hasData = false,
): Failure | undefined {
	const isOnline = useIsDeviceOnline();
	const isKnownToUser = hasData && !isOnline && isNetworkFailure(error);
	return isKnownToUser ? undefined : error;
}

export function ErrorBanner({ error, onRetry, enableContext, hasData }: ErrorBannerProps) {
	const ownError = useErrorToShow(error, hasData);
	const { formatMessage } = useIntl();
	const isOnline = useIsDeviceOnline();
	const localError = useInternalLoadAndErrorStateContext(enableContext);

	// An error from an offline period isn't shown again once the phone is online.
	const [offlineFailure, setOfflineFailure] = useState<ViewError>();
	useEffect(() => {
		if (!isOnline && isNetworkFailure(ownError)) setOfflineFailure(ownError);
	}, [ownError, isOnline]);
	const isOldFailure = isOnline && ownError && ownError === offlineFailure;
	if (isOldFailure && !localError) return null;

	const visibleError = ownError || localError;
	const text = getErrorMessage(visibleError, formatMessage);
	if (!text) return null;
	const fetchAgain = ownError && onRetry ? onRetry : retryFunctionFor(visibleError);
	// The data loads by itself once the phone is online: a retry wouldn't help.
	if (!isOnline && fetchAgain && isConnectionError(visibleError))
		return <Banner type="notice" text={formatMessage(messages.needsNetwork)} />;
	const retry = fetchAgain && {
		label: formatMessage(commonMessages.tryAgain),
		// The query itself reports a failure.
		onPress: () => void fetchAgain().catch(() => undefined),
	};
	return (
		<Banner type="error" action={retry}>
			{text}
		</Banner>
	);
}
