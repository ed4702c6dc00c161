import type { ApolloClient } from "@apollo/client";
import { charge } from "./charge";
import type { OfflinePaymentDetails } from "./offlineDetails";
import { type CollectionRequest, sendingOf } from "./sendings";
import { lookAt } from "./standing";
import type { Charge, Outcome } from "./types";

/** Takes a payment without the card reader, or writes down one that was made outside the system. */
export async function collect(
	client: ApolloClient,
	wanted: Charge,
	request: CollectionRequest,
	written: OfflinePaymentDetails,
): Promise<Outcome> {
	const sending = sendingOf(client, wanted, request, written);
	return sending
		? charge(wanted, sending, ({ forSearch }) => lookAt(client, wanted, forSearch))
		: { type: "refused", failure: new Error("Invalid payment method") };
}
