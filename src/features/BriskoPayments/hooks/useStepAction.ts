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
	const isOnline = useIsDeviceOnline();
	const latestIsOnlineRef = useLatest(isOnline);
	const [failure, setFailure] = useState<{ error?: unknown }>();
	const [runOnce, isRunning] = useOneAtATime(async (...values: Arguments) => {
		setFailure(undefined);
		if (!latestIsOnlineRef.current) {
			showUnavailableNetworkAlert(formatMessage);
			return;
		}
		try {
			await action(...values);
		} catch (error) {
			if (!isNetworkFailure(error)) recordError(error);
			setFailure({ error });
		}
	});
	const run = useCallback((...values: Arguments) => void runOnce(...values), [runOnce]);
	/** For screens that show another failure in the same place, or remove the message. */
	const setHasFailed = useCallback(
		(hasFailed: boolean) => setFailure(hasFailed ? {} : undefined),
		[],
	);
	return {
		run,
		isRunning,
		hasFailed: failure !== undefined,
		setHasFailed,
		/** What the action has thrown. */
		error: failure?.error,
	};
}
