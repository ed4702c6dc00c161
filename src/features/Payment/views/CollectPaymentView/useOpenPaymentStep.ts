import { useState } from "react";
import { useIntl } from "react-intl";
import { useCurrencySymbol } from "@/hooks/useAccountFormats";
import {
	open,
	PAYMENT_REVIEW_ROUTE,
	PAYMENT_SUMMARY_ROUTE,
	RECORD_OFFLINE_PAYMENT_ROUTE,
	TAP_TO_PAY_PAYMENT_ROUTE,
} from "@/navigation/routes";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { useLatest } from "@/utils/useLatest";
import { releaseTapToPayReader } from "../../cardReader/tapToPayReader";
import { findPhoneProblem } from "../../hooks/findPhoneProblem";
import { useHandleTapToPayConnection } from "../../hooks/useHandleTapToPayConnection";
import { mustAcceptTerms } from "../../hooks/useReaderPayment";
import { useTapToPayPreloader } from "../../hooks/useTapToPayPreloader";
import type { CollectPaymentData, PaymentMethodOption } from "../../types";
import { isOfflinePayment, SelectablePaymentMethods as Methods } from "../../utils";
import type { PhoneProblem } from "./PhoneNotReady";
import { useHasLocationPermission } from "./useHasLocationPermission";

interface PaymentStepOptions {
	collectPaymentData: CollectPaymentData;
	/** The amount on the screen, which may be a part of the balance. */
	amount: number;
	sessionId: string;
	isAdmin: boolean;
}

/** Goes from the choice of a method to the screen that takes the payment. */
export function useOpenPaymentStep(options: PaymentStepOptions) {
	const { collectPaymentData, sessionId, isAdmin } = options;
	const { formatMessage } = useIntl();
	const currency = useCurrencySymbol();
	const hasTips = useFlags().flagEnabled(FLAGS.TipsOnMobile);
	const latestOptionsRef = useLatest(options);
	const [problem, setProblem] = useState<PhoneProblem>();
	const [isChecking, setIsChecking] = useState(false);
	const [hasLocationPermission, updateLocationPermission] = useHasLocationPermission();
	const { preloadedData, ensureConnection } = useTapToPayPreloader({
		shouldPreload: collectPaymentData.shouldShowTapToPay,
		hasAcceptedTtpIosTos: collectPaymentData.hasAcceptedTtpIosTos,
		isTipsOnMobileEnabled: hasTips,
		skipDiscovery: !hasLocationPermission,
	});

	/** Checks the phone's permissions. The flag skips a question that the user has just answered. */
	const checkTapToPayPreconditions = async (isLocationAnswered: boolean): Promise<boolean> => {
		setIsChecking(true);
		try {
			const foundProblem = await findPhoneProblem(formatMessage, isLocationAnswered);
			updateLocationPermission();
			if (foundProblem) setProblem(foundProblem);
			return !foundProblem;
		} finally {
			setIsChecking(false);
		}
	};
	const { prepareTapToPay, isConnecting } = useHandleTapToPayConnection({
		collectPaymentData,
		isAdmin,
		preloadedData,
		ensureConnection,
		checkTapToPayPreconditions,
		setShowMissingTtpIosConsentOverlay: (isShown) => setProblem(isShown ? "terms" : undefined),
		onConnectionFailed: () => setProblem("connection"),
	});

	const handlePaymentMethodNavigation = async (
		option: PaymentMethodOption,
		isLocationAnswered = false,
	) => {
		const isTapToPay = option.paymentMethod === Methods.BPAY_TAP_TO_PAY;
		let preparedData = preloadedData;
		if (isTapToPay) {
			const { success, connectedReaderInfo } = await prepareTapToPay(isLocationAnswered);
			if (!success) return;
			if (connectedReaderInfo)
				preparedData = { ...preparedData, connectedReaderInfo, isConnectionReady: true };
		} else {
			releaseTapToPayReader();
		}
		// The client pays the amount that the screen shows now.
		const latestData = latestOptionsRef.current.collectPaymentData;
		const paymentAmount = latestOptionsRef.current.amount;
		const sharedParams = { collectPaymentData: latestData, paymentAmount, sessionId };
		if (isOfflinePayment(option.paymentMethod))
			return open(RECORD_OFFLINE_PAYMENT_ROUTE, {
				...sharedParams,
				preselectedPaymentMethod: option.paymentMethod,
			});
		const paymentInfo = {
			amountToCharge: paymentAmount,
			outstandingBalance: latestData.paymentAmount ?? 0,
			currency,
			sessionId,
		};
		if (isTapToPay && !hasTips)
			return open(TAP_TO_PAY_PAYMENT_ROUTE, {
				modelId: latestData.workObjectId,
				route: latestData.workObjectType,
				paymentInfo,
				collectPaymentData: latestData,
				preloadedData: preparedData,
				showTtpTosPermisssionError: () => setProblem("terms"),
				shouldRequestTtpIosTos: mustAcceptTerms(latestData),
			});
		return open(hasTips ? PAYMENT_SUMMARY_ROUTE : PAYMENT_REVIEW_ROUTE, {
			...sharedParams,
			preselectedPaymentMethod: option,
			paymentInfo,
			...(isTapToPay && { preloadedData: preparedData }),
		});
	};
	return {
		handlePaymentMethodNavigation,
		problem,
		clearProblem: () => setProblem(undefined),
		/** The phone's permissions are being checked, or its reader is being connected. */
		isPreparing: isChecking || isConnecting,
	};
}
