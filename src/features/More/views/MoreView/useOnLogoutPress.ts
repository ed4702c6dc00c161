import { useCallback } from "react";
import { useSessionRiskEventMutation } from "@/features/BriskoPayments";
import { SessionRiskEventName } from "@/graphql/enums";
import { useLogout } from "@/modules/Authentication/logout";
import { withTimeout } from "@/utils/withTimeout";

/** A dead connection must not delay signing out. */
const RISK_EVENT_TIMEOUT_MS = 2000;

export function useOnLogoutPress(): () => Promise<void> {
	const { recordSessionRiskEvent } = useSessionRiskEventMutation();
	const logout = useLogout();
	return useCallback(async () => {
		const recording = recordSessionRiskEvent(SessionRiskEventName.LOGOUT);
		await withTimeout(recording, RISK_EVENT_TIMEOUT_MS).catch(() => undefined);
		await logout();
	}, [recordSessionRiskEvent, logout]);
}
