import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { useIntl } from "react-intl";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { pressBack, useParams } from "@/navigation/routes";
import { IconButton } from "@/tessaline";
import { messages } from "./messages";
import { PaymentFailedView } from "./PaymentFailedView";
import { PaymentSuccessView } from "./PaymentSuccessView";
import { usePaymentModalAction } from "./usePaymentModalAction";

/** How a payment at the point of sale ended, from what is known already. */
export function PaymentOutcomeViewLoader() {
	const navigation = useNavigation();
	const { formatMessage } = useIntl();
	const outcome = useParams("PaymentOutcome");
	const {
		paymentSuccessful,
		isUnclear,
		earlierPaymentFor,
		paymentAmount = 0,
		tipAmount = 0,
	} = outcome;
	const { clientId, workObjectId, isClientNew = false } = outcome.collectPaymentData;
	// Below the outcome of another sale, the current one is still open and unpaid.
	const isCurrentSalePaid = paymentSuccessful && earlierPaymentFor !== "otherSale";
	const { closeModal } = usePaymentModalAction({
		payment: isCurrentSalePaid ? "success" : "failed",
	});
	useHardwareBackButton(closeModal);
	useLayoutEffect(
		() => navigation.setOptions({ gestureEnabled: !paymentSuccessful }),
		[navigation, paymentSuccessful],
	);
	return (
		<>
			<NavigationHeader
				// For an unknown outcome, the heading below says so.
				title={paymentSuccessful || isUnclear ? "" : formatMessage(messages.paymentIncompleteTitle)}
				showBriskoAiIcon={false}
				withoutBackButton
				leading={
					paymentSuccessful ? undefined : (
						<IconButton
							name="arrowLeft"
							color="heading"
							accessibilityLabel={formatMessage(messages.closeButtonLabel)}
							onPress={() => pressBack(closeModal)}
						/>
					)
				}
			/>
			{paymentSuccessful ? (
				<PaymentSuccessView
					paymentAmount={paymentAmount + tipAmount}
					clientId={clientId}
					invoiceId={workObjectId}
					isClientNew={isClientNew}
					earlierPaymentFor={outcome.earlier ? "sameSale" : earlierPaymentFor}
					onDone={closeModal}
				/>
			) : (
				<PaymentFailedView {...outcome} onBack={closeModal} />
			)}
		</>
	);
}
