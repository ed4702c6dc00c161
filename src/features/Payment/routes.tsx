import {
	CARD_READER_PAYMENT_ROUTE,
	COLLECT_PAYMENT_ROUTE,
	ENTER_CARD_DETAILS_ROUTE,
	type FeatureRoute,
	lazyScreen,
	PAYMENT_CONFIRMATION_ROUTE,
	PAYMENT_OUTCOME_ROUTE,
	PAYMENT_REVIEW_ROUTE,
	PAYMENT_SUMMARY_ROUTE,
	POS_TAP_TO_PAY_PAYMENT_ROUTE,
	RECORD_OFFLINE_PAYMENT_ROUTE,
	TAP_TO_PAY_PAYMENT_ROUTE,
} from "@/navigation/routes";

const tapToPay = lazyScreen(
	async () => (await import("./views/TapToPayPaymentView")).TapToPayPaymentView,
);

/** During a payment there is no swipe back, only the button, which may be disabled. */
const byButtonOnly = { gestureEnabled: false };

export const routes: FeatureRoute[] = [
	{
		name: COLLECT_PAYMENT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/CollectPaymentView")).CollectPaymentView),
	},
	{
		name: PAYMENT_SUMMARY_ROUTE,
		screen: lazyScreen(async () => (await import("./views/PaymentSummaryView")).PaymentSummaryView),
	},
	{
		name: PAYMENT_REVIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/PaymentReviewView")).PaymentReviewView),
		isOnWhite: true,
	},
	{
		name: ENTER_CARD_DETAILS_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/EnterCardDetailsView")).EnterCardDetailsView,
		),
		isOnWhite: true,
	},
	{
		name: RECORD_OFFLINE_PAYMENT_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/RecordOfflinePaymentView")).RecordOfflinePaymentView,
		),
		isOnWhite: true,
	},
	{
		name: CARD_READER_PAYMENT_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/CardReaderPaymentView")).CardReaderPaymentView,
		),
		options: byButtonOnly,
		isOnWhite: true,
	},
	{
		name: TAP_TO_PAY_PAYMENT_ROUTE,
		screen: tapToPay,
		options: byButtonOnly,
		isOnWhite: true,
	},
	{
		name: POS_TAP_TO_PAY_PAYMENT_ROUTE,
		screen: tapToPay,
		options: byButtonOnly,
		isOnWhite: true,
	},
	{
		name: PAYMENT_OUTCOME_ROUTE,
		screen: lazyScreen(async () => (await import("./views/PaymentOutcomeView")).PaymentOutcomeView),
		isOnWhite: true,
	},
	{
		name: PAYMENT_CONFIRMATION_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/PaymentConfirmationView")).PaymentConfirmationView,
		),
		isOnWhite: true,
	},
];
