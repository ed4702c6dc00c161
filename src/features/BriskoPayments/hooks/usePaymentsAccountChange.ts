import { useCallback } from "react";
import { useIntl } from "react-intl";
import { getErrorMessage } from "@/components/LoadAndError";
import { saveOutcomeOf } from "@/graphql/submit";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { recordError } from "@/utils/logging";
import { isNetworkFailure, showUnavailableNetworkAlert } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";

/**
 * Returns a function that runs a change of the payments account, and never rejects. Offline, it shows a message at once
 * and changes nothing. `setError` is called before the change with `false`, and with `true` if the change fails. If it
 * may have arrived after all, `unconfirmedMessage` says so.
 */
export function usePaymentsAccountChange(
	setError: (hasError: boolean, unconfirmedMessage?: string) => void,
) {
	const { formatMessage } = useIntl();
	const isOnline = useIsDeviceOnline();
	const latestRef = useLatest({ isOnline, setError });
	return useCallback(
		async (changeAccount: () => Promise<void>): Promise<void> => {
			latestRef.current.setError(false);
			if (!latestRef.current.isOnline) {
				showUnavailableNetworkAlert(formatMessage);
				return;
			}
			try {
				await changeAccount();
			} catch (error) {
				if (!isNetworkFailure(error)) recordError(error);
				const isUnconfirmed = saveOutcomeOf(error) === "unconfirmed";
				latestRef.current.setError(
					true,
					isUnconfirmed ? getErrorMessage(error as Error, formatMessage) : undefined,
				);
			}
		},
		[formatMessage],
	);
}
