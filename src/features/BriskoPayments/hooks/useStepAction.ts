import { useCallback, useState } from "react";
import { useIntl } from "react-intl";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { recordError } from "@/utils/logging";
import { isNetworkFailure, showUnavailableNetworkAlert } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";

/**
 * The action of a button in the set-up. It runs once at a time. The screen stays and shows errors; offline, a
 * message appears at the press.
 */
export function useStepAction<Arguments extends unknown[]>(
	action: (...values: Arguments) => Promise<unknown> | unknown,
) {
	const { formatMessage } = useIntl();
	const isOnline = useLatest(useIsDeviceOnline());
	const [hasFailed, setHasFailed] = useState(false);
	const [failure, setFailure] = useState<unknown>();
	const [runOnce, isRunning] = useOneAtATime(async (...values: Arguments) => {
		setHasFailed(false);
		if (!isOnline.current) return showUnavailableNetworkAlert(formatMessage);
		try {
			await action(...values);
		} catch (error) {
			if (!isNetworkFailure(error)) recordError(error);
			setFailure(error);
			setHasFailed(true);
		}
	});
	const run = useCallback((...values: Arguments) => void runOnce(...values), [runOnce]);
	return { run, isRunning, hasFailed, setHasFailed, failure: hasFailed ? failure : undefined };
}
