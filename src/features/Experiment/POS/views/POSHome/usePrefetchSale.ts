import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import { TAX_RATES_QUERY } from "@/components/TaxRateSelector";
import { waitUntilIdle } from "@/utils/idle";

/** Prefetches what a sale needs, so that one can begin without a network. */
export function usePrefetchSale(): void {
	const client = useApolloClient();
	useEffect(() => {
		let isCurrent = true;
		const prefetch = async () => {
			await waitUntilIdle();
			if (!isCurrent) return;
			const { POS_PRODUCTS, getProductsVariables } = await import("../POSCheckout");
			// In parallel: the network may be gone before a second request is sent.
			await Promise.all([
				client.query({ query: POS_PRODUCTS, variables: getProductsVariables() }),
				client.query({ query: TAX_RATES_QUERY, variables: {} }),
			]);
		};
		// Offline, the sale fetches it when it opens.
		prefetch().catch(() => undefined);
		return () => {
			isCurrent = false;
		};
	}, [client]);
}
