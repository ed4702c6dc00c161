import { useCallback } from "react";
import {
	navigateBack,
	open,
	POS_PAYMENTS_ROUTE,
	POS_PAYMENTS_TAB_ROUTE,
} from "@/navigation/routes";

/** Where somebody goes from the end of a payment: to the payments, or back to what he was about to charge. */
export function usePaymentModalAction({ payment }: { payment: "success" | "failed" }) {
	const closeModal = useCallback(() => {
		if (payment === "failed") navigateBack();
		else open(POS_PAYMENTS_TAB_ROUTE, { screen: POS_PAYMENTS_ROUTE });
	}, [payment]);
	return { closeModal };
}
