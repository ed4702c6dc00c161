import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import { TAX_RATES_QUERY } from "@/components/TaxRateSelector";
import { idle } from "@/utils/idle";

/** Fetches what a sale begins with ahead: without this a sale in a cellar has no services to choose from. */
export function useReadySale(): void {
	const client = useApolloClient();
	useEffect(() => {
		let isWanted = true;
		const fetchAll = async () => {
			await idle();
			if (!isWanted) return;
			const { POS_PRODUCTS, productsVariables } = await import("../POSCheckout");
			// Together: on a slow line somebody may be in the cellar before a second one has been asked.
			await Promise.all([
				client.query({ query: POS_PRODUCTS, variables: productsVariables() }),
				client.query({ query: TAX_RATES_QUERY, variables: {} }),
			]);
		};
		// Without a network the sale asks again when it opens.
		fetchAll().catch(() => undefined);
		return () => {
			isWanted = false;
		};
	}, [client]);
}
