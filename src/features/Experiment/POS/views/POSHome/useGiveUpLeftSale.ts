import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import { idle } from "@/utils/idle";
import { signedInOwner } from "@/utils/storage";
import { lastSale, saleEnding } from "../../utils/lastSale";

/** The app ended in the middle of a sale: nobody is left who could pay its invoice. */
export function useGiveUpLeftSale(): void {
	const client = useApolloClient();
	useEffect(() => {
		if (!signedInOwner()) return;
		// Whatever is sold from now on is another one.
		const invoiceId = lastSale.read()?.invoiceId;
		const giveUp = async () => {
			await idle();
			const { giveUpSale } = await import("../../utils/giveUpSale");
			await giveUpSale(client, invoiceId);
		};
		saleEnding.add(giveUp());
	}, [client]);
}
