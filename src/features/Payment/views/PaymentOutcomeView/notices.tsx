import { useIntl } from "react-intl";
import { navigateBack, type ParamsOf } from "@/navigation/routes";
import { Button, Text } from "@/tessaline";
import type { EarlierPayment } from "../../charging";
import { messages as chargingMessages } from "../../charging/messages";
import { PaymentEnd } from "../../components/PaymentEnd";
import { messages as endMessages } from "../../components/PaymentEnd/messages";
import { useEarlierPaymentTexts } from "../../hooks";
import { usePaymentFlow } from "../../hooks/usePaymentFlow";
import { ReceivedAmount } from "./ReceivedAmount";

type OutcomeParams = ParamsOf<"PaymentOutcome">;

interface EarlierPaymentNoticeProps
	extends Pick<OutcomeParams, "balanceAdjustmentId" | "sessionId"> {
	payment: EarlierPayment;
}

/** An earlier payment turned out to be made, so nothing was charged now. */
export function EarlierPaymentNotice({
	payment,
	balanceAdjustmentId,
	sessionId,
}: EarlierPaymentNoticeProps) {
	const { describeEarlierPayment } = useEarlierPaymentTexts();
	const { heading, text } = describeEarlierPayment(payment);
	return (
		<PaymentEnd
			outcome="notice"
			heading={heading}
			balanceAdjustmentId={balanceAdjustmentId}
			sessionId={sessionId}
		>
			<Text align="center">{text}</Text>
		</PaymentEnd>
	);
}

/** The previous sale turned out to be paid, although its outcome was unknown until now. */
export function PreviousSaleNotice(outcome: OutcomeParams) {
	const { formatMessage } = useIntl();
	const { closePaymentFlow } = usePaymentFlow();
	const isOtherSale = outcome.earlierPaymentFor === "otherSale";
	// The current sale stays open below this screen.
	const close = isOtherSale ? navigateBack : closePaymentFlow;
	const explanation = isOtherSale ? chargingMessages.earlierSale : chargingMessages.fromBefore;
	return (
		<PaymentEnd
			outcome="notice"
			heading={formatMessage(chargingMessages.earlierHeading)}
			onClose={close}
			actions={<Button label={formatMessage(endMessages.doneButtonLabel)} onPress={close} />}
		>
			<ReceivedAmount {...outcome} />
			<Text align="center">{formatMessage(explanation)}</Text>
		</PaymentEnd>
	);
}

/** Nothing is left to pay, for example since another user has taken the payment. */
export function SettledNotice({ message }: { message: string }) {
	const { formatMessage } = useIntl();
	const { closePaymentFlow } = usePaymentFlow();
	return (
		<PaymentEnd
			outcome="notice"
			heading={message}
			actions={
				<Button label={formatMessage(endMessages.doneButtonLabel)} onPress={closePaymentFlow} />
			}
		/>
	);
}
