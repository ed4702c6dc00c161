import { useCallback } from "react";
import { useForgetPerson } from "@/modules/Authentication/hooks/useForgetPerson";
import { shortcuts } from "@/platform/shortcuts";
import { useSetupWizardDispatch } from "@/providers/SetupWizard";
import { GEOLOCATION_CACHE_KEY, type LocationTimerSettings } from "@/utils/geolocation";
import { recordError } from "@/utils/logging";
import { signedInOwner, storage } from "@/utils/storage";

/**
 * Removes from the phone what belongs to one business, as the same person goes on in another. What wasn't sent stays
 * for him. It waits for no answer: should the app end before the next session is written, he has to sign in again.
 */
export function useClearStaleData() {
	const forgetPerson = useForgetPerson();
	const dispatchSetupWizard = useSetupWizardDispatch();
	return useCallback(async (): Promise<void> => {
		const owner = signedInOwner();
		const timers = storage.readObject<LocationTimerSettings>(GEOLOCATION_CACHE_KEY);
		const { essential } = forgetPerson({ keepsTokens: true });
		storage.removeCache(owner);
		// It is the same phone; only whether timers start by themselves is the business's.
		if (timers) storage.write(GEOLOCATION_CACHE_KEY, { ...timers, mode: undefined });
		// Whether its questions are answered says the next session.
		dispatchSetupWizard({ type: "CLEAR_SETUP_WIZARD" });
		shortcuts.replaceAll([]).catch(recordError);
		await essential;
	}, [forgetPerson, dispatchSetupWizard]);
}
