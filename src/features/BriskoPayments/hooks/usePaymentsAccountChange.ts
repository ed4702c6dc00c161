import { useCallback } from "react";
import { useIntl } from "react-intl";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { recordError } from "@/utils/logging";
import { isNetworkFailure, showUnavailableNetworkAlert } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";

/**
 * Runs a change of the payments account. Never rejects: `setError` is called with whether it failed. Offline,
 * it shows a message at once and changes nothing.
 */
export function usePaymentsAccountChange(setError: (hasError: boolean) => void) {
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
				tell.current(true);
			}
		},
		[formatMessage],
	);
}
