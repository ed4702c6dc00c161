import { useCallback } from "react";
import {
	navigateBack,
	open,
	POS_PAYMENTS_ROUTE,
	POS_PAYMENTS_TAB_ROUTE,
} from "@/navigation/routes";

/** Where the end of a payment leads: to the payments, or back to what was to be charged. */
export function usePaymentModalAction({ payment }: { payment: "success" | "failed" }) {
	const closeModal = useCallback(() => {
		if (payment === "failed") navigateBack();
		else open(POS_PAYMENTS_TAB_ROUTE, { screen: POS_PAYMENTS_ROUTE });
	}, [payment]);
	return { closeModal };
}
