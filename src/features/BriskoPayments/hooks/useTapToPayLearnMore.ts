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

/** Since this version, iOS explains Tap to Pay itself. */
const FIRST_IOS_VERSION_WITH_INTRODUCTION = 18;

function hasIntroduction(): boolean {
	if (Platform.OS !== "ios") return false;
	const majorVersion = Number.parseInt(String(Platform.Version), 10);
	return majorVersion >= FIRST_IOS_VERSION_WITH_INTRODUCTION;
}

interface TapToPayLearnMoreOptions {
	errorMessage: string;
	/** Whether the screen has tabs, which a toast must not cover. */
	bottomTabsVisible: boolean;
}

/** Explains Tap to Pay: with the phone's own introduction if it has one, or else on a web page. */
export function useTapToPayLearnMore({
	errorMessage,
	bottomTabsVisible,
}: TapToPayLearnMoreOptions) {
	const { presentDiscovery } = useProximityReaderDiscovery();
	const { recordErrorLog } = useBriskoLogging({ scope: "TapToPaySection", scopeContext });
	return useCallback(async () => {
		if (!hasIntroduction()) {
			await openExternalUrl({ url: APPLE_TAP_TO_PAY_HELP_CENTER });
			return;
		}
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
