import { useState } from "react";

/** Whether the form runs another action than a save, such as a removal. */
export function useBusyActions() {
	const [isSecondaryActionLoading, setSecondaryActionLoading] = useState(false);
	const [runningActions, setRunningActions] = useState(0);
	async function keepBusyDuring<Outcome>(action: () => Promise<Outcome>): Promise<Outcome> {
		setRunningActions((count) => count + 1);
		try {
			return await action();
		} finally {
			setRunningActions((count) => count - 1);
		}
	}
	const isActionRunning = isSecondaryActionLoading || runningActions > 0;
	return { isActionRunning, keepBusyDuring, setSecondaryActionLoading };
}
