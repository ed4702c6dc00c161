import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { Keyboard } from "react-native";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { usePreventTapWhenOffline } from "@/tessaline";
import { isNetworkFailure } from "@/utils/network";
import { messages } from "../charging/messages";
import type { CardFormData, CardFormHandle } from "../components/EnterCardDetails";
import type { CollectPaymentData } from "../types";
import { SelectablePaymentMethods as Methods } from "../utils";
import type { ChargePhase } from "./useBusyScreen";
import { useCardCollection } from "./useCardCollection";
import { useOpenChargeOutcome } from "./useOpenChargeOutcome";
import { useSanitizePaymentErrors } from "./useSanitizePaymentErrors";
import { useStripePaymentCreation } from "./useStripePaymentCreation";

export interface ChargeOptions {
	collectPaymentData: CollectPaymentData;
	/** Without the tip. */
	paymentAmount: number;
	tipAmount?: number;
	sessionId: string;
	/** Covers the screen and keeps it open during a charge. */
	setPhase: (phase: ChargePhase) => void;
	recordPaymentInitiatedEvent: (method: Methods) => void;
}

interface EnterCardOptions extends ChargeOptions {
	cardFormData: CardFormData;
	validationRef: RefObject<CardFormHandle | null>;
}

const scopeContext = { component: "useEnterCardPayment", isCollectPaymentsRefreshMobile: true };

/** Charges a typed card. */
export function useEnterCardPayment({
	cardFormData,
	validationRef,
	recordPaymentInitiatedEvent,
	...options
}: EnterCardOptions) {
	const { collectPaymentData, setPhase } = options;
	const { clientId, clientBillingAddress, stripeKey } = collectPaymentData;
	const { formatMessage } = useIntl();
	const { handlePress } = usePreventTapWhenOffline();
	const { performCollection, logger } = useCardCollection(options, scopeContext);
	const { getSanitizedPaymentErrorMessage } = useSanitizePaymentErrors();
	const createPaymentMethod = useStripePaymentCreation();
	const openOutcome = useOpenChargeOutcome(options);

	/** For errors that come before the charge. */
	const getErrorText = (failure: unknown): string =>
		isNetworkFailure(failure)
			? formatMessage(messages.notMade)
			: getSanitizedPaymentErrorMessage(failure);

	const [charge] = useOneAtATime(async () => {
		const form = validationRef.current;
		if (!form || !stripeKey) return;
		if (!form.isValid()) return form.getFormValidationErrors();
		Keyboard.dismiss();
		recordPaymentInitiatedEvent(Methods.BPAY_CARD);
		setPhase("charging");
		try {
			const client = { clientId, billingAddress: clientBillingAddress, stripeKey };
			const addedCard = await createPaymentMethod(cardFormData, client);
			if (addedCard.keepCardOnFile) form.markCardAsSaved();
			const result = await performCollection({
				selectedPaymentType: Methods.BPAY_CARD,
				selectedCard: addedCard.paymentMethod,
				addedCard,
			});
			openOutcome(Methods.BPAY_CARD, result);
		} catch (failure) {
			const { validCVC, validExpiryDate, validNumber } = cardFormData.card ?? {};
			logger.recordErrorLog("Error creating stripe payment method", {
				action: "create_stripe_payment_method",
				clientId,
				card: { validCVC, validExpiryDate, validNumber },
				keepCardOnFile: cardFormData.keepCardOnFile,
			});
			openOutcome(Methods.BPAY_CARD, { errorMessage: getErrorText(failure) });
		}
	});
	return { handleChargeNewCard: handlePress(() => void charge()) };
}
