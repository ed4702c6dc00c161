import * as routes from "@/navigation/routes";

/** On these screens a notification would be in the way, or be read by the client who signs or pays. */
const quietScreens: readonly (string | undefined)[] = [
	routes.BRISKO_CAM_ROUTE,
	routes.COLLECT_SIGNATURE_ROUTE,
	routes.SIGNATURE_INPUT_ROUTE,
	routes.COLLECT_PAYMENT_ROUTE,
	routes.ENTER_CARD_DETAILS_ROUTE,
	routes.PAYMENT_SUMMARY_ROUTE,
	routes.PAYMENT_REVIEW_ROUTE,
	routes.CARD_READER_PAYMENT_ROUTE,
	routes.TAP_TO_PAY_PAYMENT_ROUTE,
	routes.PAYMENT_OUTCOME_ROUTE,
	routes.PAYMENT_CONFIRMATION_ROUTE,
	routes.POS_TAP_TO_PAY_PAYMENT_ROUTE,
	routes.POS_DEMO_PAYMENT_ROUTE,
];

export const isQuietScreen = (route: string | undefined): boolean => quietScreens.includes(route);
