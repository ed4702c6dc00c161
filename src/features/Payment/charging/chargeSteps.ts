import type { ApolloClient, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { OfflinePaymentOrigin, PaymentOrigin, PaymentRecordAdjustmentType } from "@/graphql/enums";
import {
	type AddedCard,
	type BankAccountPaymentMethod,
	type CreditCardPaymentMethod,
	isBankAccountPaymentMethod,
	isOfflinePayment,
	SelectablePaymentMethods as Methods,
	PayableWorkObjectTypes,
} from "../utils";
import {
	ACH_PAYMENT_MUTATION,
	CONFIRM_PAYMENT_MUTATION,
	CREATE_PAYMENT_MUTATION,
	INVOICE_CREATE_PAYMENT_RECORD,
	QUOTE_CREATE_PAYMENT_RECORD,
} from "./documents";
import { messages } from "./messages";
import { getEntryDate, type OfflinePaymentDetails, toPaymentDetails } from "./offlineDetails";
import type { Charge, ChargeResponse, ChargeSteps } from "./types";

export interface CollectionRequest {
	selectedPaymentType?: Methods;
	selectedCard?: CreditCardPaymentMethod | BankAccountPaymentMethod;
	addedCard?: AddedCard;
}

/**
 * Sends the mutation once. An unreadable field in the response must not turn a payment into a failure, so the readable
 * data is returned along with the error.
 */
export async function mutateKeepingData<Data, Variables extends OperationVariables>(
	client: ApolloClient,
	mutation: TypedDocumentNode<Data, Variables>,
	variables: Variables,
): Promise<{ data?: Data | null; error?: unknown }> {
	// For a generic document, TypeScript can't tell whether its variables are required.
	return client.mutate<Data, Variables>({
		mutation,
		variables,
		errorPolicy: "all",
		fetchPolicy: "no-cache",
	} as ApolloClient.MutateOptions<Data, Variables>);
}

type ResponsePayload = Pick<ChargeResponse, "paymentRecord" | "errors"> | null | undefined;

export const toChargeResponse = (payload: ResponsePayload, failure: unknown): ChargeResponse => ({
	paymentRecord: payload?.paymentRecord,
	errors: payload?.errors,
	failure,
	// Without a payload, the request itself has failed: another attempt may succeed.
	message: payload ? messages.paymentFailedToConfirmText : messages.paymentFailedText,
});

/** As decimal text: 150 is "150", and 99.5 is "99.5". */
const toDecimal = (amount: number): string => String(Number(amount.toFixed(2)));

export const toAttachmentInput = ({ workObjectType, workObjectId, amount, tipAmount }: Charge) => ({
	amount: toDecimal(amount),
	...(tipAmount !== undefined && { tipAmount: toDecimal(tipAmount) }),
	attachedToId: workObjectId,
	attachedToType: workObjectType,
});

/** Charges a card on file, or one that was entered for this payment only. */
async function chargeCard(
	client: ApolloClient,
	charge: Charge,
	{ selectedCard, addedCard }: CollectionRequest,
	onNextRequest: () => void,
): Promise<ChargeResponse> {
	const isAddedCard = selectedCard === addedCard?.paymentMethod;
	const isOnFile = !isAddedCard || addedCard?.keepCardOnFile;
	const cardInput = isOnFile
		? { briskoPaymentsPaymentMethodId: selectedCard?.uuid }
		: { paymentMethodId: addedCard?.stripeId };
	const creationResult = await mutateKeepingData(client, CREATE_PAYMENT_MUTATION, {
		...toAttachmentInput(charge),
		...cardInput,
		// The card isn't present, as for an order by mail or telephone.
		paymentType: "moto",
		paymentOrigin: PaymentOrigin.API_ORIGIN.toLowerCase(),
	});
	const payload = creationResult.data?.createPayment;
	const { paymentIntentId, paymentRecord, errors } = payload ?? {};
	// After an error the payment may exist, with only its record unreadable. The caller then searches for it.
	const hasOutcome = paymentRecord || errors?.length || creationResult.error;
	const needsConfirmation = paymentIntentId && !hasOutcome;
	if (!needsConfirmation) return toChargeResponse(payload, creationResult.error);
	// The card's bank requires a confirmation.
	onNextRequest();
	const confirmationResult = await mutateKeepingData(client, CONFIRM_PAYMENT_MUTATION, {
		paymentIntentId,
	});
	return toChargeResponse(confirmationResult.data?.confirmPayment, confirmationResult.error);
}

async function debitAccount(client: ApolloClient, charge: Charge, paymentMethodUuid: string) {
	const variables = { ...toAttachmentInput(charge), paymentMethodUuid };
	const { data, error } = await mutateKeepingData(client, ACH_PAYMENT_MUTATION, variables);
	return toChargeResponse(data?.achPayment, error);
}

async function recordOfflinePayment(
	client: ApolloClient,
	{ workObjectType, workObjectId, amount, method, entryDate }: Charge,
	details: OfflinePaymentDetails,
): Promise<ChargeResponse> {
	const sharedInput = {
		paymentOrigin: OfflinePaymentOrigin.API_ORIGIN,
		amount,
		entryDate: entryDate ?? getEntryDate(details),
		paymentDetails: toPaymentDetails(method, details),
	};
	const sendRecord = () => {
		if (workObjectType === PayableWorkObjectTypes.QUOTE)
			return mutateKeepingData(client, QUOTE_CREATE_PAYMENT_RECORD, {
				input: { ...sharedInput, quoteId: workObjectId },
			});
		return mutateKeepingData(client, INVOICE_CREATE_PAYMENT_RECORD, {
			input: {
				...sharedInput,
				adjustmentType: PaymentRecordAdjustmentType.PAYMENT,
				invoiceId: workObjectId,
			},
		});
	};
	const { data, error } = await sendRecord();
	const payload = data?.data;
	return toChargeResponse(payload && { ...payload, errors: payload.userErrors }, error);
}

/** How a charge is sent, by its payment method. Undefined for a method that isn't supported here. */
export function getChargeSteps(
	client: ApolloClient,
	charge: Charge,
	request: CollectionRequest,
	details: OfflinePaymentDetails,
): ChargeSteps | undefined {
	const { selectedCard } = request;
	if (isOfflinePayment(charge.method))
		return { send: () => recordOfflinePayment(client, charge, details) };
	if (charge.method === Methods.BPAY_CARD)
		return { send: (_, onNextRequest) => chargeCard(client, charge, request, onNextRequest) };
	if (selectedCard && isBankAccountPaymentMethod(selectedCard))
		return { send: () => debitAccount(client, charge, selectedCard.uuid) };
	return undefined;
}
