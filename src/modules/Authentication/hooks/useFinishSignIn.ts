import { notices } from "@/platform/notices";
import type { Session } from "@/providers/Session";
import { useSetupWizardDispatch } from "@/providers/SetupWizard";
import { inTime } from "@/utils/inTime";
import { useAuthenticationDispatch } from "../state";
import { shouldPromptForNotificationPermissions } from "./notificationPromptKey";
import { useReceiveAttributionMutation } from "./useReceiveAttributionMutation";

/** Nobody's way into the app depends on what the phone says of notices. */
const PATIENCE = 1000;

/** Once the session is written: opens the app, and settles what the person is asked first. */
export function useFinishSignIn() {
	const dispatch = useAuthenticationDispatch();
	const dispatchSetupWizard = useSetupWizardDispatch();
	const { sendAttribution } = useReceiveAttributionMutation();

	return async (session: Session): Promise<void> => {
		let shouldShowNotificationPrompt = false;
		try {
			const { status } = await inTime(notices.permission(), PATIENCE);
			shouldShowNotificationPrompt = shouldPromptForNotificationPermissions(status, session);
		} catch {
			// Then he isn't asked.
		}
		dispatchSetupWizard({
			type: "LOGIN_SUCCESS",
			payload: {
				setupWizardCompleted: session.setupWizardCompleted ?? true,
				shouldShowNotificationPrompt,
			},
		});
		dispatch({ type: "LOGIN_SUCCESS" });
		if (!shouldShowNotificationPrompt) await sendAttribution();
	};
}
