import { useState } from "react";
import { TERMS_CANCELLED } from "../cardReader/paymentReaderState";
import type { CollectPaymentData, TapToPayPreloadedData } from "../types";
import { useBriskoLogging } from "./useBriskoLogging";
import { mustAcceptTerms } from "./useReaderPayment";
import type { ConnectedReader } from "./useTapToPayPreloader";

interface ConnectionGate {
	collectPaymentData: CollectPaymentData;
	isAdmin: boolean;
	preloadedData: TapToPayPreloadedData;
	ensureConnection: (tosAcceptancePermitted?: boolean) => Promise<ConnectedReader | undefined>;
	/** What the phone itself must allow. The flag skips what was answered a moment ago. */
	checkTapToPayPreconditions: (isLocationAnswered: boolean) => Promise<boolean>;
	setShowMissingTtpIosConsentOverlay: (isShown: boolean) => void;
	/** The phone couldn't be made ready, though nobody has changed his mind. */
	onConnectionFailed: () => void;
}

type Preparation = { success: boolean; connectedReaderInfo?: ConnectedReader };

const scopeContext = { component: "hook", isCollectPaymentsRefreshMobile: true };

/** Says whether a card may be taken with this phone now, and has the terms accepted where that is missing. */
export function useHandleTapToPayConnection(gate: ConnectionGate) {
	const { collectPaymentData, isAdmin, preloadedData } = gate;
	const { recordErrorLog } = useBriskoLogging({
		scope: "useHandleTapToPayConnection",
		scopeContext,
	});
	const [isConnecting, setIsConnecting] = useState(false);
	const needsTerms = mustAcceptTerms(collectPaymentData);

	const prepareTapToPay = async (isLocationAnswered = false): Promise<Preparation> => {
		if (needsTerms && !isAdmin) {
			gate.setShowMissingTtpIosConsentOverlay(true);
			return { success: false };
		}
		if (!(await gate.checkTapToPayPreconditions(isLocationAnswered))) return { success: false };
		const { connectedReaderInfo, discoveredReader } = preloadedData;
		if (!needsTerms || !discoveredReader || connectedReaderInfo)
			return { success: true, connectedReaderInfo };
		setIsConnecting(true);
		try {
			const reader = await gate.ensureConnection(isAdmin);
			return { success: Boolean(reader), connectedReaderInfo: reader };
		} catch (failure) {
			const { message: error, errorCode } = failure as Error & { errorCode?: number };
			const isCancelled = errorCode === TERMS_CANCELLED;
			recordErrorLog(isCancelled ? "TOS cancelled by user" : "Failed to connect reader", {
				error,
				errorCode,
			});
			if (!isCancelled) gate.onConnectionFailed();
			return { success: false };
		} finally {
			setIsConnecting(false);
		}
	};
	return { prepareTapToPay, isConnecting };
}
