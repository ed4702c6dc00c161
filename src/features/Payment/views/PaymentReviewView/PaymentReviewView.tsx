import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useCollectPaymentTrackingEvents } from "@/features/BriskoPayments";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { useParams } from "@/navigation/routes";
import { buildThemedStyles } from "@/tessaline";
import { CollectPaymentButton } from "../../components/CollectPaymentButton";
import { type CardFormHandle, emptyCardForm } from "../../components/EnterCardDetails";
import { PaymentLayout } from "../../components/PaymentLayout";
import { PaymentInformationSection, PaymentMethodDetails } from "../../components/ReviewDetails";
import { useBusyScreen } from "../../hooks/useBusyScreen";
import { useCardDetailsNavigationAlert } from "../../hooks/useCardDetailsNavigationAlert";
import { SelectablePaymentMethods as Methods } from "../../utils";
import { messages } from "./messages";

/** The last check before a client is charged, when tips are off. */
export function PaymentReviewView() {
	const params = useParams("PaymentReview");
	const { collectPaymentData, paymentAmount, preselectedPaymentMethod, sessionId } = params;
	const { workObjectType, workObjectId } = collectPaymentData;
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const amount = formatCurrency(paymentAmount ?? 0) ?? "";
	const events = useCollectPaymentTrackingEvents(workObjectType, workObjectId, sessionId);
	useFocusEffect(useCallback(() => events.recordViewedPaymentReviewScreenEvent(), [events]));

	const isNewCard = preselectedPaymentMethod.paymentMethod === Methods.BPAY_CARD;
	const busyScreen = useBusyScreen();
	const [cardFormData, setCardFormData] = useState(emptyCardForm);
	const cardFormRef = useRef<CardFormHandle>(null);
	useCardDetailsNavigationAlert({
		hasEnteredCardDetails: Boolean(cardFormData.card || cardFormData.name),
		enteringCardDetails: isNewCard,
		loading: busyScreen.loading,
	});
	return (
		<View style={styles.screen}>
			<NavigationHeader title={formatMessage(messages.title)} showBriskoAiIcon={false} />
			<PaymentLayout
				button={
					isNewCard && !collectPaymentData.stripeKey ? null : (
						<CollectPaymentButton
							{...params}
							{...busyScreen}
							scope="PaymentReviewView"
							label={formatMessage(messages.chargePaymentButton, { amount })}
							cardForm={{ cardFormData, validationRef: cardFormRef }}
						/>
					)
				}
			>
				<View style={styles.content}>
					<PaymentInformationSection
						collectPaymentData={collectPaymentData}
						formattedPaymentAmount={amount}
					/>
					<PaymentMethodDetails
						preselectedPaymentMethod={preselectedPaymentMethod}
						collectPaymentData={collectPaymentData}
						onCardFormChange={setCardFormData}
						validationRef={cardFormRef}
					/>
				</View>
			</PaymentLayout>
			{busyScreen.cover}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	content: {
		gap: tokens["space-base"],
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-base"],
	},
}));
