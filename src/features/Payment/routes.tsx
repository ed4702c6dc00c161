import {
	CARD_READER_PAYMENT_ROUTE,
	COLLECT_PAYMENT_ROUTE,
	type FeatureRoute,
	lazyScreen,
	PAYMENT_OUTCOME_ROUTE,
	PAYMENT_REVIEW_ROUTE,
	RECORD_OFFLINE_PAYMENT_ROUTE,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: COLLECT_PAYMENT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/CollectPaymentView")).CollectPaymentView),
	},
	{
		name: PAYMENT_REVIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/PaymentReviewView")).PaymentReviewView),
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
		name: PAYMENT_OUTCOME_ROUTE,
		screen: lazyScreen(async () => (await import("./views/PaymentOutcomeView")).PaymentOutcomeView),
		isOnWhite: true,
	},
	{
		name: CARD_READER_PAYMENT_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/CardReaderPaymentView")).CardReaderPaymentView,
		),
		// A payment under way is left with the button, while that is allowed.
		options: { gestureEnabled: false },
		isOnWhite: true,
	},
];
