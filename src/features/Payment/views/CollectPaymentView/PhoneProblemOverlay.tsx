import { useEffect } from "react";
import type { useCollectPaymentTrackingEvents } from "@/features/BriskoPayments";
import { nfc } from "@/platform/nfc";
import { openPermissionSettings } from "@/utils/permissions";
import { useBriskoLogging } from "../../hooks";
import { messages } from "./messages";
import { PhoneNotReady, type PhoneProblem } from "./PhoneNotReady";

const scopeContext = { component: "view", isCollectPaymentsRefreshMobile: true };

interface PhoneProblemOverlayProps {
	problem: PhoneProblem;
	onTryAgain: () => Promise<unknown>;
	onClose: () => void;
	events: ReturnType<typeof useCollectPaymentTrackingEvents>;
}

/** Shows why this phone can't take a card, and records that it was shown. */
export function PhoneProblemOverlay({
	problem,
	onTryAgain,
	onClose,
	events,
}: PhoneProblemOverlayProps) {
	const { recordErrorLog } = useBriskoLogging({ scope: "CollectPaymentView", scopeContext });
	useEffect(() => {
		if (problem === "terms") events.recordViewedNonAdminTapToPayOverlayEvent();
		if (problem === "nfc") events.recordViewedNfcDisabledOverlayEvent();
		if (problem === "location") events.recordViewedLocationPermissionOverlayEvent();
	}, [problem, events]);
	const openSettings = () => {
		if (problem !== "nfc") return openPermissionSettings();
		nfc.openSettings().catch((error) => {
			const text = messages.failedToOpenNfcSettings.defaultMessage;
			recordErrorLog(text, { error: error.message });
		});
	};
	return (
		<PhoneNotReady
			key={problem}
			problem={problem}
			onOpenSettings={openSettings}
			onTryAgain={onTryAgain}
			onClose={onClose}
		/>
	);
}
