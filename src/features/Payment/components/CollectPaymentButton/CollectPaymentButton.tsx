import { type RefObject, useEffect } from "react";
import { useIntl } from "react-intl";
import { useCollectPaymentTrackingEvents } from "@/features/BriskoPayments";
import type { ParamsOf } from "@/navigation/routes";
import { Button } from "@/tessaline";
import { useBriskoLogging } from "../../hooks";
import type { ChargePhase } from "../../hooks/useBusyScreen";
import { useEnterCardPayment } from "../../hooks/useEnterCardPayment";
import { useReaderPayment } from "../../hooks/useReaderPayment";
import { kindOfSaved, useSavedCardPayment } from "../../hooks/useSavedCardPayment";
import { SelectablePaymentMethods as Methods } from "../../utils";
import type { CardFormData, CardFormHandle } from "../EnterCardDetails";
import { messages } from "./messages";

type ChosenPayment = ParamsOf<"PaymentReview"> & {
	tipAmount?: number;
	label: string;
	loading: boolean;
	setPhase: (phase: ChargePhase) => void;
};

interface CollectPaymentButtonProps extends ChosenPayment {
	/** The screen, for the log. */
	scope: "PaymentReviewView" | "PaymentSummaryView";
	/** Of a card that is typed in on the same screen. */
	cardFormData: CardFormData;
	validationRef: RefObject<CardFormHandle | null>;
}

/** Charges the chosen method, or goes on to the reader that does. */
export function CollectPaymentButton({
	cardFormData,
	validationRef,
	scope,
	...chosen
}: CollectPaymentButtonProps) {
	switch (chosen.preselectedPaymentMethod.paymentMethod) {
		case Methods.BPAY_TAP_TO_PAY:
		case Methods.BPAY_READER:
			return <ReaderButton {...chosen} />;
		case Methods.BPAY_CARD:
			return (
				<EnteredCardButton {...chosen} cardFormData={cardFormData} validationRef={validationRef} />
			);
		case Methods.BPAY_CARD_AND_ACH_TRANSER:
			return <SavedMethodButton {...chosen} />;
		default:
			return <Unsupported scope={scope} method={chosen.preselectedPaymentMethod.paymentMethod} />;
	}
}

const useEvents = ({ collectPaymentData, sessionId }: ChosenPayment) =>
	useCollectPaymentTrackingEvents(
		collectPaymentData.workObjectType,
		collectPaymentData.workObjectId,
		sessionId,
	);

function ReaderButton(chosen: ChosenPayment) {
	const { paymentMethod } = chosen.preselectedPaymentMethod;
	const { recordChargeApprovedEvent } = useEvents(chosen);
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

function EnteredCardButton({
	label,
	...chosen
}: ChosenPayment & Pick<CollectPaymentButtonProps, "cardFormData" | "validationRef">) {
	const { recordChargeApprovedEvent, recordPaymentInitiatedEvent } = useEvents({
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

function SavedMethodButton(chosen: ChosenPayment) {
	const { recordChargeApprovedEvent, recordPaymentInitiatedEvent } = useEvents(chosen);
	const { handleChargeSavedCard } = useSavedCardPayment({ ...chosen, recordPaymentInitiatedEvent });
	return (
		<Button
			label={chosen.label}
			loading={chosen.loading}
			onPress={() => {
				recordChargeApprovedEvent(kindOfSaved(chosen.preselectedPaymentMethod));
				handleChargeSavedCard?.();
			}}
		/>
	);
}

const scopeContext = { component: "view", isCollectPaymentsRefreshMobile: true };

function Unsupported({ scope, method }: { scope: string; method: string }) {
	const { formatMessage } = useIntl();
	const { recordErrorLog } = useBriskoLogging({ scope, scopeContext });
	const text = formatMessage(messages.unsupportedPaymentMethod);
	useEffect(() => recordErrorLog(text, { paymentMethod: method }), [text, method, recordErrorLog]);
	return null;
}
