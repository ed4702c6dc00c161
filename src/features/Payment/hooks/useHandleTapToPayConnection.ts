import { useState } from "react";
import { TERMS_CANCELLED_CODE } from "../cardReader/paymentReaderState";
import type { CollectPaymentData, ConnectedReader, TapToPayPreloadedData } from "../types";
import { useBriskoLogging } from "./useBriskoLogging";
import { mustAcceptTerms } from "./useReaderPayment";

interface ConnectionOptions {
	collectPaymentData: CollectPaymentData;
	isAdmin: boolean;
	preloadedData: TapToPayPreloadedData;
	ensureConnection: (tosAcceptancePermitted?: boolean) => Promise<ConnectedReader | undefined>;
	/** Checks the phone's permissions. The flag skips a question that the user has just answered. */
	checkTapToPayPreconditions: (isLocationAnswered: boolean) => Promise<boolean>;
	setShowMissingTtpIosConsentOverlay: (isShown: boolean) => void;
	/** Called when the phone couldn't be prepared, unless the user has cancelled. */
	onConnectionFailed: () => void;
}

interface PreparationResult {
	success: boolean;
	connectedReaderInfo?: ConnectedReader;
}

const scopeContext = { component: "hook", isCollectPaymentsRefreshMobile: true };

/** Prepares the phone to take a card, and asks for the acceptance of the terms if it is missing. */
export function useHandleTapToPayConnection(options: ConnectionOptions) {
	const { collectPaymentData, isAdmin, preloadedData } = options;
	const { recordErrorLog } = useBriskoLogging({
		scope: "useHandleTapToPayConnection",
		scopeContext,
	});
	const [isConnecting, setIsConnecting] = useState(false);
	const needsTerms = mustAcceptTerms(collectPaymentData);

	const prepareTapToPay = async (isLocationAnswered = false): Promise<PreparationResult> => {
		if (needsTerms && !isAdmin) {
			options.setShowMissingTtpIosConsentOverlay(true);
			return { success: false };
		}
		const isPhoneReady = await options.checkTapToPayPreconditions(isLocationAnswered);
		if (!isPhoneReady) return { success: false };
		const { connectedReaderInfo, discoveredReader } = preloadedData;
		// Only the acceptance of the terms needs a connection now. Otherwise the next screen connects.
		const mustConnect = needsTerms && discoveredReader && !connectedReaderInfo;
		if (!mustConnect) return { success: true, connectedReaderInfo };
		setIsConnecting(true);
		try {
			const reader = await options.ensureConnection(isAdmin);
			return { success: Boolean(reader), connectedReaderInfo: reader };
		} catch (failure) {
			const { message: error, errorCode } = failure as Error & { errorCode?: number };
			const isCancelled = errorCode === TERMS_CANCELLED_CODE;
			recordErrorLog(isCancelled ? "TOS cancelled by user" : "Failed to connect reader", {
				error,
				errorCode,
			});
			if (!isCancelled) options.onConnectionFailed();
			return { success: false };
		} finally {
			setIsConnecting(false);
		}
	};
	return { prepareTapToPay, isConnecting };
}
