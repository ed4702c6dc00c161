import { useCallback } from "react";
import { CARD_READER_PAYMENT_ROUTE, open, TAP_TO_PAY_PAYMENT_ROUTE } from "@/navigation/routes";
import { device } from "@/platform/device";
import type { PaymentInfo } from "../cardReader/paymentReaderState";
import type { CollectPaymentData, TapToPayPreloadedData } from "../types";
import { SelectablePaymentMethods as Methods } from "../utils";

interface ReaderPaymentOptions {
	collectPaymentData: CollectPaymentData;
	paymentInfo: PaymentInfo;
	paymentMethod: Methods;
	preloadedData?: TapToPayPreloadedData;
	tipAmount?: number;
}

/** Opens the screen of the card reader, or of the phone as a reader. That screen takes the payment. */
export function useReaderPayment({
	collectPaymentData,
	paymentInfo,
	paymentMethod,
	preloadedData,
	tipAmount,
}: ReaderPaymentOptions) {
	const handleReaderPayment = useCallback(() => {
		const { workObjectId: modelId, workObjectType: route } = collectPaymentData;
		const sharedParams = { modelId, route, paymentInfo, collectPaymentData, tipAmount };
		if (paymentMethod !== Methods.BPAY_TAP_TO_PAY)
			return open(CARD_READER_PAYMENT_ROUTE, sharedParams);
		return open(TAP_TO_PAY_PAYMENT_ROUTE, {
			...sharedParams,
			preloadedData,
			shouldRequestTtpIosTos: mustAcceptTerms(collectPaymentData),
		});
	}, [collectPaymentData, paymentInfo, paymentMethod, preloadedData, tipAmount]);
	return { handleReaderPayment };
}

/** An iPhone takes its first card only after the business has accepted Apple's terms. */
export const mustAcceptTerms = ({
	hasAcceptedTtpIosTos,
}: Pick<CollectPaymentData, "hasAcceptedTtpIosTos">): boolean =>
	device.system() === "ios" && !hasAcceptedTtpIosTos;
