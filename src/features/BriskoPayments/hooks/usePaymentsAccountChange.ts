import { useCallback } from "react";
import { useIntl } from "react-intl";
import { getErrorMessage } from "@/components/LoadAndError";
import { saveOutcomeOf } from "@/graphql/submit";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { recordError } from "@/utils/logging";
import { isNetworkFailure, showUnavailableNetworkAlert } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";

/**
 * Runs a change of the payments account. Never rejects: `setError` is called with whether it failed, and with the text
 * that says so if it may have arrived after all. Offline, it shows a message at once and changes nothing.
 */
export function usePaymentsAccountChange(setError: (hasError: boolean, unclear?: string) => void) {
	const { formatMessage } = useIntl();
	const isOnline = useLatest(useIsDeviceOnline());
	const tell = useLatest(setError);
	return useCallback(
		async (run: () => Promise<void>): Promise<void> => {
			tell.current(false);
			if (!isOnline.current) return showUnavailableNetworkAlert(formatMessage);
			try {
				await run();
			} catch (error) {
				if (!isNetworkFailure(error)) recordError(error);
				tell.current(
					true,
					saveOutcomeOf(error) === "unconfirmed"
						? getErrorMessage(error as Error, formatMessage)
						: undefined,
				);
			}
		},
		[formatMessage],
	);
}
