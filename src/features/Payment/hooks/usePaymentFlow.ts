import { CommonActions, StackActions, useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import {
	CARD_READER_PAYMENT_ROUTE,
	COLLECT_PAYMENT_ROUTE,
	ENTER_CARD_DETAILS_ROUTE,
	PAYMENT_CONFIRMATION_ROUTE,
	PAYMENT_OUTCOME_ROUTE,
	PAYMENT_REVIEW_ROUTE,
	PAYMENT_SUMMARY_ROUTE,
	type ParamsOf,
	POS_EXPERIMENT_ROUTE,
	POS_TAP_TO_PAY_PAYMENT_ROUTE,
	RECORD_OFFLINE_PAYMENT_ROUTE,
	TAP_TO_PAY_PAYMENT_ROUTE,
} from "@/navigation/routes";
import { lastSale } from "@/utils/lastSale";

/** All screens between an invoice, a quote or a sale and its payment. */
const paymentFlowRoutes: readonly string[] = [
	POS_EXPERIMENT_ROUTE,
	POS_TAP_TO_PAY_PAYMENT_ROUTE,
	COLLECT_PAYMENT_ROUTE,
	PAYMENT_SUMMARY_ROUTE,
	PAYMENT_REVIEW_ROUTE,
	ENTER_CARD_DETAILS_ROUTE,
	RECORD_OFFLINE_PAYMENT_ROUTE,
	CARD_READER_PAYMENT_ROUTE,
	TAP_TO_PAY_PAYMENT_ROUTE,
	PAYMENT_OUTCOME_ROUTE,
	PAYMENT_CONFIRMATION_ROUTE,
];
type FinalRoute = typeof PAYMENT_OUTCOME_ROUTE | typeof PAYMENT_CONFIRMATION_ROUTE;

export function usePaymentFlow() {
	const navigation = useNavigation();

	/**
	 * Shows that it is paid, and removes the screens that led there, so that going back can't reach a button that
	 * charges again. A screen that can't be left now prevents this.
	 */
	const finishPaymentFlow = useCallback(
		<Name extends FinalRoute>(name: Name, params: ParamsOf<Name>) => {
			// Only invoices of unpaid sales are deleted when the checkout closes.
			lastSale.remove(params.collectPaymentData.workObjectId);
			navigation.dispatch((state) => {
				const routesBelow = state.routes.filter((route) => !paymentFlowRoutes.includes(route.name));
				const routes = [...routesBelow, { name, params }] as typeof state.routes;
				return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
			});
		},
		[navigation],
	);

	/** Closes all screens of the payment at once. */
	const closePaymentFlow = useCallback(
		() =>
			navigation.dispatch((state) => {
				const firstFlowIndex = state.routes.findIndex((route) =>
					paymentFlowRoutes.includes(route.name),
				);
				return StackActions.pop(state.routes.length - firstFlowIndex);
			}),
		[navigation],
	);
	return { finishPaymentFlow, closePaymentFlow };
}
