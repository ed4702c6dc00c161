import { CARD_READER_PAYMENT_ROUTE, type FeatureRoute, lazyScreen } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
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
