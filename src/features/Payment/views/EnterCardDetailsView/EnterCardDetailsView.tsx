/*
 * Takes a typed card and charges it for the payment amount plus the tip carried in the route
 * params. The form reports its contents into state here, and that state goes both to the payment
 * hook and to the alert about leaving with entered details. A shared ref connects the form to the
 * payment hook for validation. The busy screen is shared too: the payment hook sets its phase,
 * while the button and the alert read its loading flag.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useCollectPaymentTrackingEvents } from "@/features/BriskoPayments";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { useParams } from "@/navigation/routes";
import { Button, buildThemedStyles } from "@/tessaline";
import { sumAmounts } from "@/utils/workObjectAmounts";
import {
	type CardFormHandle,
	EnterCardDetails,
	emptyCardForm,
} from "../../components/EnterCardDetails";
import { PaymentLayout } from "../../components/PaymentLayout";
import { useBusyScreen } from "../../hooks/useBusyScreen";
import { useCardDetailsNavigationAlert } from "../../hooks/useCardDetailsNavigationAlert";
import { useEnterCardPayment } from "../../hooks/useEnterCardPayment";
import { messages } from "./messages";

/** Charges a typed card, including the tip that was chosen before. */
export function EnterCardDetailsView() {
	const params = useParams("EnterCardDetails");
	const { collectPaymentData, paymentAmount, sessionId, tipAmount } = params;
	// The pay button is rendered only when stripeKey is truthy; the form receives the key either
	// way.
	const { workObjectType, workObjectId, stripeKey = "" } = collectPaymentData;
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	// Payment and tip are charged as one sum, so 100 with a tip of 15 puts 115 on the button.
	const amount = formatCurrency(sumAmounts([paymentAmount, tipAmount]));
	const events = useCollectPaymentTrackingEvents(workObjectType, workObjectId, sessionId);
	// useCallback keeps the effect stable between renders; without it, typing in the form would
	// record the view again.
	useFocusEffect(useCallback(() => events.recordViewedEnterCardDetailsScreenEvent(), [events]));

	const busyScreen = useBusyScreen();
	const [cardFormData, setCardFormData] = useState(emptyCardForm);
	// Null until the form has mounted and filled it in.
	const cardFormRef = useRef<CardFormHandle>(null);
	// A card or a name alone already counts as entered details.
	useCardDetailsNavigationAlert({
		hasEnteredCardDetails: Boolean(cardFormData.card || cardFormData.name),
		enteringCardDetails: true,
		loading: busyScreen.loading,
	});
	// The params are spread first, so the values listed after them win over params of the same
	// name.
	const { handleChargeNewCard } = useEnterCardPayment({
		...params,
		setPhase: busyScreen.setPhase,
		cardFormData,
		validationRef: cardFormRef,
		recordPaymentInitiatedEvent: events.recordPaymentInitiatedEvent,
	});
	return (
		<View style={styles.screen}>
			<NavigationHeader
				title={formatMessage(messages.enterCardDetailsTitle)}
				showBriskoAiIcon={false}
			/>
			<PaymentLayout
				button={
					stripeKey ? (
						<Button
							label={formatMessage(messages.chargePaymentButton, { amount })}
							loading={busyScreen.loading}
							onPress={handleChargeNewCard}
						/>
					) : null
				}
			>
				<View style={styles.content}>
					<EnterCardDetails
						stripeKey={stripeKey}
						onCardFormChange={setCardFormData}
						validationRef={cardFormRef}
						autoFocus
					/>
				</View>
			</PaymentLayout>
			{busyScreen.cover}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	content: { padding: tokens["space-base"] },
}));
