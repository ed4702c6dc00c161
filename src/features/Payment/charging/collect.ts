import type { ApolloClient } from "@apollo/client";
import type { RuleName } from "@/providers/Authorization";
import { isOfflinePayment } from "../utils";
import { charge } from "./charge";
import { type CollectionRequest, getChargeSteps } from "./chargeSteps";
import { fetchBalanceAndPayments } from "./fetchBalanceAndPayments";
import { getEntryDate, type OfflinePaymentDetails } from "./offlineDetails";
import type { Charge, ChargeOutcome, ChargeSteps } from "./types";

interface CollectOptions {
	request: CollectionRequest;
	offlineDetails: OfflinePaymentDetails;
	/** The user's rights, which decide whether the app can see that a deposit is billed already. */
	can?: (right: RuleName) => boolean;
	/** Asks whether to take such a deposit. */
	confirmBilledDeposit?: ChargeSteps["confirmBilledDeposit"];
}

/** Takes a payment without the card reader, or records one that was made outside the system. */
export async function collect(
	client: ApolloClient,
	newCharge: Charge,
	{ request, offlineDetails, can, confirmBilledDeposit }: CollectOptions,
): Promise<ChargeOutcome> {
	const datedCharge = isOfflinePayment(newCharge.method)
		? { ...newCharge, entryDate: getEntryDate(offlineDetails) }
		: newCharge;
	const steps = getChargeSteps(client, datedCharge, request, offlineDetails);
	if (!steps) return { type: "refused", failure: new Error("Invalid payment method") };
	return charge(datedCharge, { ...steps, confirmBilledDeposit }, ({ forSearch }) =>
		fetchBalanceAndPayments(client, datedCharge, { forSearch, can }),
	);
}
