import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { retryOf } from "@/graphql/recovery";
import { commonMessages } from "@/intl";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { Banner } from "@/tessaline";
import { isNetworkFailure } from "@/utils/network";
import { getErrorMessage, type ViewError } from "./getErrorMessage";
import { useInternalLoadAndErrorStateContext } from "./LocalErrorProvider";
import { messages } from "./messages";

export interface ErrorBannerProps {
	error?: ViewError;
	/** Fetches again what `error` stands for. A query's own failure for want of the service needs none. */
	onRetry?: () => Promise<unknown>;
	/** Also show what a component below the screen reported through `LocalErrorProvider`. */
	enableContext?: boolean;
}

export function ErrorBanner({ error, onRetry, enableContext }: ErrorBannerProps) {
	const { formatMessage } = useIntl();
	const isOnline = useIsDeviceOnline();
	const localError = useInternalLoadAndErrorStateContext(enableContext);

	// A failure from the time without a network isn't repeated once the phone is back online.
	const [offlineFailure, setOfflineFailure] = useState<ViewError>();
	useEffect(() => {
		if (!isOnline && isNetworkFailure(error)) setOfflineFailure(error);
	}, [error, isOnline]);
	if (isOnline && error && offlineFailure === error && !localError) return null;

	const text = getErrorMessage(error || localError, formatMessage);
	if (!text) return null;
	const shown = error || localError;
	const fetchAgain = error && onRetry ? onRetry : retryOf(shown);
	// It comes by itself, and no press could help.
	if (!isOnline && fetchAgain && isNetworkFailure(shown))
		return <Banner type="notice" text={formatMessage(messages.needsNetwork)} />;
	const retry = fetchAgain && {
		label: formatMessage(commonMessages.tryAgain),
		// A failure is told by the query itself.
		onPress: () => void fetchAgain().catch(() => undefined),
	};
	return (
		<Banner type="error" action={retry}>
			{text}
		</Banner>
	);
}
