import {
	BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE,
	BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE,
	type FeatureRoute,
	lazyScreen,
	PAYMENT_OUTCOME_ROUTE,
	POS_DEMO_PAYMENT_ROUTE,
	POS_DEMO_PAYMENT_SUCCESS_ROUTE,
	POS_EXPERIMENT_ROUTE,
	POS_HOME_ROUTE,
	POS_PAYMENTS_READY_ROUTE,
} from "@/navigation/routes";

const importDemoViews = () => import("./views/POSDemoPayment");

/** Home, and the screens from there to a payment. */
export const sellingRoutes: FeatureRoute[] = [
	{
		name: POS_HOME_ROUTE,
		screen: lazyScreen(async () => (await import("./views/POSHome")).POSHome),
	},
	{
		name: POS_EXPERIMENT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/POSCheckout")).POSCheckout),
		isOnWhite: true,
	},
	{
		name: POS_DEMO_PAYMENT_ROUTE,
		screen: lazyScreen(async () => (await importDemoViews()).POSDemoPaymentView),
		isOnWhite: true,
	},
	{
		name: POS_DEMO_PAYMENT_SUCCESS_ROUTE,
		screen: lazyScreen(async () => (await importDemoViews()).POSDemoPaymentSuccessView),
		options: { gestureEnabled: false },
		isOnWhite: true,
	},
	{
		name: PAYMENT_OUTCOME_ROUTE,
		screen: lazyScreen(async () => (await import("./components/Payment")).PaymentOutcomeView),
		layout: "pointOfSale",
	},
	{
		name: BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE,
		screen: lazyScreen(
			async () => (await import("./components/POSStripeOnboarding")).POSStripeOnboarding,
		),
		groups: ["posPaymentsSetUp"],
		isOnWhite: true,
	},
	{
		name: BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE,
		screen: lazyScreen(
			async () => (await import("./components/POSPlaidOnboarding")).POSPlaidOnboarding,
		),
		groups: ["posPaymentsSetUp"],
		isOnWhite: true,
	},
	{
		name: POS_PAYMENTS_READY_ROUTE,
		screen: lazyScreen(
			async () => (await import("./components/POSPaymentsReady")).POSPaymentsReady,
		),
		options: { gestureEnabled: false },
		isOnWhite: true,
	},
];
