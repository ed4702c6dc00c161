import { useCallback } from "react";
import { useRevertSignIn } from "@/modules/Authentication/hooks/useRevertSignIn";
import { shortcuts } from "@/platform/shortcuts";
import { useSetupWizardDispatch } from "@/providers/SetupWizard";
import { GEOLOCATION_CACHE_KEY, type LocationTimerSettings } from "@/utils/geolocation";
import { recordError } from "@/utils/logging";
import { storage } from "@/utils/storage";

/**
 * Removes one business's data from the phone when the user switches to another. Unsent writes and drafts are kept. It
 * awaits no request: if the app ends before the next session is stored, the user has to sign in again.
 */
export function useClearStaleData() {
	const revertSignIn = useRevertSignIn();
	const dispatchSetupWizard = useSetupWizardDispatch();
	return useCallback(async (): Promise<void> => {
		const timerSettings = storage.readObject<LocationTimerSettings>(GEOLOCATION_CACHE_KEY);
		const { essentialSteps } = revertSignIn({ keepsTokens: true });
		storage.removeCache();
		// The phone's settings stay; only `mode` belongs to the business.
		if (timerSettings) storage.write(GEOLOCATION_CACHE_KEY, { ...timerSettings, mode: undefined });
		// The next session says whether the setup wizard is done.
		dispatchSetupWizard({ type: "CLEAR_SETUP_WIZARD" });
		shortcuts.replaceAll([]).catch(recordError);
		await essentialSteps;
	}, [revertSignIn, dispatchSetupWizard]);
}
