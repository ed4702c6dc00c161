import { useIntl } from "react-intl";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { recordError } from "@/utils/logging";
import { isNetworkFailure, showUnavailableNetworkAlert } from "@/utils/network";

/**
 * Returns a function that runs a change of the payments account, and never rejects. Offline, it shows a message at once
 * and changes nothing. `setError` gets the error of a failed change, and undefined before each change.
 */
export function usePaymentsAccountChange(setError: (error: Error | undefined) => void) {
	const { formatMessage } = useIntl();
	const isOnline = useIsDeviceOnline();
	return async (changeAccount: () => Promise<void>): Promise<void> => {
		setError(undefined);
		if (!isOnline) {
			showUnavailableNetworkAlert(formatMessage);
			return;
		}
		try {
			await changeAccount();
		} catch (error) {
			if (!isNetworkFailure(error)) recordError(error);
			setError(error as Error);
		}
	};
}
