import { type RefObject, useEffect } from "react";
import { useCollectPaymentTrackingEvents } from "@/features/BriskoPayments";
import { ENTER_CARD_DETAILS_ROUTE, open, type ParamsOf } from "@/navigation/routes";
import { Button } from "@/tessaline";
import { useBriskoLogging } from "../../hooks";
import type { ChargePhase } from "../../hooks/useBusyScreen";
import { useEnterCardPayment } from "../../hooks/useEnterCardPayment";
import { useReaderPayment } from "../../hooks/useReaderPayment";
import { getSavedMethodType, useSavedCardPayment } from "../../hooks/useSavedCardPayment";
import { SelectablePaymentMethods as Methods } from "../../utils";
import type { CardFormData, CardFormHandle } from "../EnterCardDetails";
import { messages } from "./messages";

type PaymentButtonProps = ParamsOf<"PaymentReview"> & {
	tipAmount?: number;
	label: string;
	loading: boolean;
	setPhase: (phase: ChargePhase) => void;
};

interface CollectPaymentButtonProps extends PaymentButtonProps {
	/** The screen, for the log. */
	scope: "PaymentReviewView" | "PaymentSummaryView";
	/** The card form on the same screen. Without it, the next screen asks for the card. */
	cardForm?: CardForm;
}

interface CardForm {
	cardFormData: CardFormData;
	validationRef: RefObject<CardFormHandle | null>;
}

/**
 * The button below a payment's summary. It charges the client, or opens the reader or the card form. (The point of
 * sale's home has another button of this name, which begins a sale.)
 */
export function CollectPaymentButton({ cardForm, scope, ...payment }: CollectPaymentButtonProps) {
	switch (payment.preselectedPaymentMethod.paymentMethod) {
		case Methods.BPAY_TAP_TO_PAY:
		case Methods.BPAY_READER:
			return <ReaderButton {...payment} />;
		case Methods.BPAY_CARD:
			return cardForm ? (
				<EnteredCardButton {...payment} {...cardForm} />
			) : (
				<CardFormButton {...payment} />
			);
		case Methods.BPAY_CARD_AND_ACH_TRANSER:
			return <SavedMethodButton {...payment} />;
		default:
			return (
				<UnsupportedMethod scope={scope} method={payment.preselectedPaymentMethod.paymentMethod} />
			);
	}
}

const useTrackingEvents = ({ collectPaymentData, sessionId }: PaymentButtonProps) =>
	useCollectPaymentTrackingEvents(
		collectPaymentData.workObjectType,
		collectPaymentData.workObjectId,
		sessionId,
	);

function ReaderButton(payment: PaymentButtonProps) {
	const { paymentMethod } = payment.preselectedPaymentMethod;
	const { recordChargeApprovedEvent } = useTrackingEvents(payment);
	const { handleReaderPayment } = useReaderPayment({ ...payment, paymentMethod });
	return (
		<Button
			label={payment.label}
			onPress={() => {
				recordChargeApprovedEvent(paymentMethod);
				handleReaderPayment();
			}}
		/>
	);
}

const CardFormButton = ({
	label,
	collectPaymentData,
	paymentAmount,
	sessionId,
	tipAmount,
}: PaymentButtonProps) => (
	<Button
		label={label}
		onPress={() =>
			open(ENTER_CARD_DETAILS_ROUTE, { collectPaymentData, paymentAmount, sessionId, tipAmount })
		}
	/>
);

function EnteredCardButton(payment: PaymentButtonProps & CardForm) {
	const { recordChargeApprovedEvent, recordPaymentInitiatedEvent } = useTrackingEvents(payment);
	const { handleChargeNewCard } = useEnterCardPayment({ ...payment, recordPaymentInitiatedEvent });
	return (
		<Button
			label={payment.label}
			loading={payment.loading}
			onPress={() => {
				recordChargeApprovedEvent(Methods.BPAY_CARD);
				handleChargeNewCard?.();
			}}
		/>
	);
}

function SavedMethodButton(payment: PaymentButtonProps) {
	const { recordChargeApprovedEvent, recordPaymentInitiatedEvent } = useTrackingEvents(payment);
	const { handleChargeSavedCard } = useSavedCardPayment({
		...payment,
		recordPaymentInitiatedEvent,
	});
	return (
		<Button
			label={payment.label}
			loading={payment.loading}
			onPress={() => {
				recordChargeApprovedEvent(getSavedMethodType(payment.preselectedPaymentMethod));
				handleChargeSavedCard?.();
			}}
		/>
	);
}

const scopeContext = { component: "view", isCollectPaymentsRefreshMobile: true };

/** Shows nothing, and logs the method. */
function UnsupportedMethod({ scope, method }: { scope: string; method: string }) {
	const { recordErrorLog } = useBriskoLogging({ scope, scopeContext });
	useEffect(() => {
		recordErrorLog(messages.unsupportedPaymentMethod.defaultMessage, { paymentMethod: method });
	}, [method, recordErrorLog]);
	return null;
}
