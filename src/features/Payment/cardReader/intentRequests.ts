import type { ApolloClient } from "@apollo/client";
import { PaymentOrigin } from "@/graphql/enums";
import { device } from "@/platform/device";
import { outcomeOf } from "@/utils/network";
import type { Charge } from "../charging";
import { mutateKeepingData, toAttachmentInput, toChargeResponse } from "../charging/chargeSteps";
import { CREATE_PAYMENT_MUTATION } from "../charging/documents";
import type { PaymentIntent } from "../charging/heldMoney";
import type { ChargeResponse } from "../charging/types";
import { SelectablePaymentMethods as Methods } from "../utils";
import { CAPTURE_PAYMENT_INTENT_MUTATION } from "./documents";

/** Asks the service for the payment intent that a reader then charges. Rejects with the service's error if there is none. */
export async function createIntent(client: ApolloClient, charge: Charge): Promise<PaymentIntent> {
	const terminalReaderType =
		charge.method === Methods.BPAY_TAP_TO_PAY ? "TAP_TO_PAY" : "CARD_READER";
	const { data, error } = await mutateKeepingData(client, CREATE_PAYMENT_MUTATION, {
		...toAttachmentInput(charge),
		paymentType: "on_session",
		paymentOrigin: PaymentOrigin.TERMINAL_ORIGIN.toLowerCase(),
		metadata: { devicePlatform: device.system().toUpperCase(), terminalReaderType },
	});
	const { paymentIntentId, clientSecret, errors } = data?.createPayment ?? {};
	if (errors?.length) throw errors[0];
	if (!paymentIntentId || !clientSecret) throw error ?? new Error("No payment intent id found");
	return { paymentIntentId, clientSecret };
}

/** Captures the money that the reader holds. Calls `onNextRequest` before a second request. */
export async function captureIntent(
	client: ApolloClient,
	paymentIntentId: string,
	onNextRequest: () => void,
): Promise<ChargeResponse> {
	const sendCapture = () =>
		mutateKeepingData(client, CAPTURE_PAYMENT_INTENT_MUTATION, { paymentIntentId });
	const firstResult = await sendCapture();
	const firstCapture = firstResult.data?.paymentCapture;
	if (firstCapture) return toChargeResponse(firstCapture, firstResult.error);

	// An intent can be captured only once, so the request may be repeated after a lost response.
	onNextRequest();
	const secondResult = await sendCapture();
	const secondCapture = secondResult.data?.paymentCapture;
	if (secondCapture?.paymentRecord) return toChargeResponse(secondCapture, secondResult.error);

	// The second request may fail because the first one captured the payment, so that isn't a refusal. If either was
	// sent, it may have arrived.
	const errors = [secondResult.error, firstResult.error].filter(Boolean);
	const arrivedError = errors.find((error) => outcomeOf(error) !== "unsent");
	return { failure: arrivedError ?? errors[0] ?? new Error("No answer") };
}
