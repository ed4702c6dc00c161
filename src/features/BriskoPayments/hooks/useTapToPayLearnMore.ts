import { useCallback } from "react";
import { Platform } from "react-native";
import { useBriskoLogging } from "@/features/Payment";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { briskoNative } from "@/platform/briskoNative";
import { showToast } from "@/tessaline";
import { APPLE_TAP_TO_PAY_HELP_CENTER } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";

const scopeContext = { feature: "proximity_reader_discovery" };

/** Shows the pages with which the phone's system explains how to take cards with it. */
export function useProximityReaderDiscovery() {
	const [presentDiscovery, isLoading] = useOneAtATime(briskoNative.presentProximityReaderDiscovery);
	return { isLoading, presentDiscovery };
}

/** Tells more of taking cards with the phone: the system itself does where it can, else a page of the web. */
export function useTapToPayLearnMore(errorMessage: string, bottomTabsVisible: boolean) {
	const { presentDiscovery } = useProximityReaderDiscovery();
	const { recordErrorLog } = useBriskoLogging({ scope: "TapToPaySection", scopeContext });
	return useCallback(async () => {
		const hasOwnPages =
			Platform.OS === "ios" && Number.parseInt(String(Platform.Version), 10) >= 18;
		if (!hasOwnPages) return openExternalUrl({ url: APPLE_TAP_TO_PAY_HELP_CENTER });
		try {
			await presentDiscovery();
		} catch (error) {
			showToast({ message: errorMessage, bottomTabsVisible });
			recordErrorLog("Failed to present proximity reader discovery", {
				error: error instanceof Error ? error.message : String(error),
				errorType: error instanceof Error ? error.name : typeof error,
				platform: Platform.OS,
				platformVersion: Platform.Version,
			});
		}
	}, [presentDiscovery, recordErrorLog, errorMessage, bottomTabsVisible]);
}
