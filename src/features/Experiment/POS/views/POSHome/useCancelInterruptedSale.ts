import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import { waitUntilIdle } from "@/utils/idle";
import { lastSale, saleCancellations } from "@/utils/lastSale";
import { signedInOwner } from "@/utils/storage";

/** Cancels a sale that was open when the app ended, since its client has left by now. */
export function useCancelInterruptedSale(): void {
	const client = useApolloClient();
	useEffect(() => {
		if (!signedInOwner()) return;
		// Read at once, before a new sale replaces it.
		const invoiceId = lastSale.read()?.invoiceId;
		const cancelSale = async () => {
			await waitUntilIdle();
			const { deleteCancelledSales } = await import("../../utils/deleteCancelledSales");
			await deleteCancelledSales(client, invoiceId);
		};
		saleCancellations.add(cancelSale());
	}, [client]);
}
