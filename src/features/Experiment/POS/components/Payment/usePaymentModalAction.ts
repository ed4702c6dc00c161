import { StackActions, useNavigation, useNavigationState } from "@react-navigation/native";
import { useCallback } from "react";
import {
	navigateBack,
	open,
	POS_EXPERIMENT_ROUTE,
	POS_PAYMENTS_ROUTE,
	POS_PAYMENTS_TAB_ROUTE,
} from "@/navigation/routes";

/** Whether the checkout lies below this screen. Otherwise the payment is for an invoice that was opened by itself. */
export const useIsSale = (): boolean =>
	useNavigationState(({ routes }) => routes.some(({ name }) => name === POS_EXPERIMENT_ROUTE));

/** Where the end of a payment leads: to the payments, or back to what was to be charged. */
export function usePaymentModalAction({ payment }: { payment: "success" | "failed" }) {
	const navigation = useNavigation();
	const isSale = useIsSale();
	const closeModal = useCallback(() => {
		if (payment === "success") open(POS_PAYMENTS_TAB_ROUTE, { screen: POS_PAYMENTS_ROUTE });
		else if (isSale)
			navigation.dispatch(StackActions.popTo(POS_EXPERIMENT_ROUTE, undefined, { merge: true }));
		else navigateBack();
	}, [payment, isSale, navigation]);
	return { closeModal };
}
