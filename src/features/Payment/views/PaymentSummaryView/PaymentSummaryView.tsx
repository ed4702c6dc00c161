import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useCollectPaymentTrackingEvents } from "@/features/BriskoPayments";
import type { Invoice } from "@/features/Invoice";
import type { Quote } from "@/features/Quote";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import type { ParamsOf } from "@/navigation/routes";
import { buildThemedStyles } from "@/tessaline";
import { sumAmounts } from "@/utils/workObjectAmounts";
import { CollectPaymentButton } from "../../components/CollectPaymentButton";
import { PaymentLayout } from "../../components/PaymentLayout";
import { useBusyScreen } from "../../hooks/useBusyScreen";
import { SelectablePaymentMethods as Methods } from "../../utils";
import { calculateTipAmount, useTipState } from "../../utils/tips";
import { messages } from "./messages";
import { PaymentAmountSection } from "./PaymentAmountSection";
import { PaymentLineItemsSection } from "./PaymentLineItemsSection";
import { PaymentSummarySection } from "./PaymentSummarySection";
import { PaymentSummaryViewFooter } from "./PaymentSummaryViewFooter";
import { TipsContainer } from "./TipsContainer";
import { TipsPrompt } from "./TipsPrompt";
import { TodayPaymentSection } from "./TodayPaymentSection";
import { VaultedPaymentActionItem } from "./VaultedPaymentActionItem";

interface PaymentSummaryViewProps extends ParamsOf<"PaymentSummary"> {
	/** Either the invoice or the quote is set. */
	invoiceData?: Invoice;
	quoteData?: Quote;
	tipsEnabled: boolean;
}

/**
 * The screen that the crew hands to the payer: the amount, what it is for, and the choice of a tip. While tips are off,
 * `PaymentReviewView` is used instead.
 */
export function PaymentSummaryView({
	invoiceData,
	quoteData,
	tipsEnabled,
	...params
}: PaymentSummaryViewProps) {
	const { collectPaymentData, paymentAmount, preselectedPaymentMethod, sessionId } = params;
	const { workObjectType, workObjectId } = collectPaymentData;
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const events = useCollectPaymentTrackingEvents(workObjectType, workObjectId, sessionId);
	useFocusEffect(useCallback(() => events.recordViewedPaymentSummaryScreenEvent(), [events]));
	const busyScreen = useBusyScreen();

	const tipState = useTipState();
	const { selectedTipRate, customTipAmount } = tipState;
	const subtotal = invoiceData?.amounts?.subtotal;
	const canTip = tipsEnabled && Boolean(subtotal);
	const tipAmount = canTip
		? calculateTipAmount(subtotal, selectedTipRate, customTipAmount)
		: undefined;
	const amount = formatCurrency(sumAmounts([paymentAmount, tipAmount])) ?? "";
	const isPartialPayment =
		invoiceData?.amounts !== undefined && paymentAmount < invoiceData.amounts.total;
	const isSavedMethod =
		preselectedPaymentMethod.paymentMethod === Methods.BPAY_CARD_AND_ACH_TRANSER;
	// Only a saved method is charged at once. For the others, the next screen takes the card.
	const buttonMessage = isSavedMethod ? messages.payButtonLabel : messages.continueToPayButton;
	const workObjectAndTip = { invoiceData, quoteData, tipAmount, selectedTipRate };
	return (
		<View style={styles.screen}>
			<PaymentLayout
				button={
					<CollectPaymentButton
						{...params}
						{...busyScreen}
						scope="PaymentSummaryView"
						tipAmount={tipAmount}
						label={formatMessage(buttonMessage, { amount })}
					/>
				}
			>
				<View style={styles.bands}>
					<View style={styles.band}>
						<PaymentAmountSection
							formattedPaymentAmount={amount}
							isQuote={quoteData !== undefined}
							formattedTipAmount={tipAmount ? formatCurrency(tipAmount) : undefined}
						/>
						{isSavedMethod ? <VaultedPaymentActionItem method={preselectedPaymentMethod} /> : null}
					</View>
					{canTip && subtotal ? (
						<TipsContainer
							{...tipState}
							subtotal={subtotal}
							isInitiallyFolded={isSavedMethod}
							recordClickedTipsOnMobileCardHeaderEvent={
								events.recordClickedTipsOnMobileCardHeaderEvent
							}
							recordSelectedTipRateEvent={events.recordSelectedTipRateEvent}
						/>
					) : null}
					{quoteData || isPartialPayment ? (
						<TodayPaymentSection
							{...workObjectAndTip}
							paymentAmount={paymentAmount}
							isQuote={quoteData !== undefined}
						/>
					) : null}
					<PaymentLineItemsSection {...workObjectAndTip} />
					<PaymentSummarySection {...workObjectAndTip} isPartialPayment={isPartialPayment} />
					<PaymentSummaryViewFooter formattedPaymentAmount={amount} />
				</View>
			</PaymentLayout>
			{canTip ? <TipsPrompt /> : null}
			{busyScreen.cover}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1 },
	bands: { gap: tokens["space-small"] },
	band: {
		gap: tokens["space-slim"],
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
}));
