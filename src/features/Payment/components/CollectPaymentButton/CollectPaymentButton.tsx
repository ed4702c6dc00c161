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
 * The button below a payment's summary. It charges the chosen method, or opens the reader or the card form. (The point
 * of sale's home has another button of this name, which begins a sale.)
 */
export function CollectPaymentButton({ cardForm, scope, ...chosen }: CollectPaymentButtonProps) {
	switch (chosen.preselectedPaymentMethod.paymentMethod) {
		case Methods.BPAY_TAP_TO_PAY:
		case Methods.BPAY_READER:
			return <ReaderButton {...chosen} />;
		case Methods.BPAY_CARD:
			return cardForm ? (
				<EnteredCardButton {...chosen} {...cardForm} />
			) : (
				<CardFormButton {...chosen} />
			);
		case Methods.BPAY_CARD_AND_ACH_TRANSER:
			return <SavedMethodButton {...chosen} />;
		default:
			return (
				<UnsupportedMethod scope={scope} method={chosen.preselectedPaymentMethod.paymentMethod} />
			);
	}
}

const useTrackingEvents = ({ collectPaymentData, sessionId }: PaymentButtonProps) =>
	useCollectPaymentTrackingEvents(
		collectPaymentData.workObjectType,
		collectPaymentData.workObjectId,
		sessionId,
	);

function ReaderButton(chosen: PaymentButtonProps) {
	const { paymentMethod } = chosen.preselectedPaymentMethod;
	const { recordChargeApprovedEvent } = useTrackingEvents(chosen);
	const { handleReaderPayment } = useReaderPayment({ ...chosen, paymentMethod });
	return (
		<Button
			label={chosen.label}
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

function EnteredCardButton({ label, ...chosen }: PaymentButtonProps & CardForm) {
	const { recordChargeApprovedEvent, recordPaymentInitiatedEvent } = useTrackingEvents({
		...chosen,
		label,
	});
	const { handleChargeNewCard } = useEnterCardPayment({ ...chosen, recordPaymentInitiatedEvent });
	return (
		<Button
			label={label}
			loading={chosen.loading}
			onPress={() => {
				recordChargeApprovedEvent(Methods.BPAY_CARD);
				handleChargeNewCard?.();
			}}
		/>
	);
}

function SavedMethodButton(chosen: PaymentButtonProps) {
	const { recordChargeApprovedEvent, recordPaymentInitiatedEvent } = useTrackingEvents(chosen);
	const { handleChargeSavedCard } = useSavedCardPayment({ ...chosen, recordPaymentInitiatedEvent });
	return (
		<Button
			label={chosen.label}
			loading={chosen.loading}
			onPress={() => {
				recordChargeApprovedEvent(getSavedMethodType(chosen.preselectedPaymentMethod));
				handleChargeSavedCard?.();
			}}
		/>
	);
}

const scopeContext = { component: "view", isCollectPaymentsRefreshMobile: true };

function UnsupportedMethod({ scope, method }: { scope: string; method: string }) {
	const { recordErrorLog } = useBriskoLogging({ scope, scopeContext });
	useEffect(() => {
		recordErrorLog(messages.unsupportedPaymentMethod.defaultMessage, { paymentMethod: method });
	}, [method, recordErrorLog]);
	return null;
}
