import { useCallback } from "react";
import { Platform } from "react-native";
import { useBriskoLogging } from "@/features/Payment";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { briskoNative } from "@/platform/briskoNative";
import { showToast } from "@/tessaline";
import { APPLE_TAP_TO_PAY_HELP_CENTER } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";

const scopeContext = { feature: "proximity_reader_discovery" };

/** Shows the phone's own introduction to Tap to Pay. */
export function useProximityReaderDiscovery() {
	const [presentDiscovery, isLoading] = useOneAtATime(briskoNative.presentProximityReaderDiscovery);
	return { isLoading, presentDiscovery };
}

/** Explains Tap to Pay: with the phone's own pages where it has them, or else on a web page. */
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
