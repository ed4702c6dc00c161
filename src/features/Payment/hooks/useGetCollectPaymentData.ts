import { NetworkStatus } from "@apollo/client";
import { useApolloClient, useQuery } from "@apollo/client/react";
import { useCallback } from "react";
import { useGetTapToPayEnabled } from "@/hooks/useGetTapToPayEnabled";
import { countryCodes } from "@/intl/countryCodes";
import { useAccountContext } from "@/providers/Account";
import { useLatest } from "@/utils/useLatest";
import { PAYMENT_OVERLAY_QUERY } from "../components/PaymentOverlay/usePaymentOverlayQuery";
import type { PaymentOverlayQuery } from "../components/PaymentOverlay/usePaymentOverlayQuery.generated";
import type { CollectPaymentData } from "../types";
import {
	isBankAccountPaymentMethod,
	isCreditCardPaymentMethod,
	PayableWorkObjectTypes,
} from "../utils";
import { useTapToPaySupport } from "./useTapToPaySupport";

interface PaidFor {
	workObjectId?: string;
	workObjectType: PayableWorkObjectTypes;
	clientId?: string;
	/** Asks nothing while the invoice or its client doesn't exist yet. */
	enableQuerySkip?: boolean;
}

type WorkObject = Pick<CollectPaymentData, "workObjectId" | "workObjectType" | "clientId">;

const variablesOf = ({ workObjectId, workObjectType, clientId }: WorkObject) => {
	const isInvoice = workObjectType === PayableWorkObjectTypes.INVOICE;
	return { workObjectId, isInvoice, isQuote: !isInvoice, clientId };
};

/** Makes the record of a payment's screens from the service's answer and what the phone can do. */
function useToCollectPaymentData() {
	const { country } = useAccountContext().account;
	const { isTapToPayEnabled } = useGetTapToPayEnabled();
	const { isSupported } = useTapToPaySupport();
	return (
		known: PaymentOverlayQuery | undefined,
		{ workObjectId, workObjectType, clientId }: WorkObject,
	): CollectPaymentData => {
		const { invoice, quote, client, paymentMethods } = known ?? {};
		const methods = paymentMethods?.nodes ?? [];
		const isBriskoPaymentsEnabled = known?.feature?.enabled === true;
		return {
			paymentAmount:
				invoice?.amounts?.invoiceBalance ?? quote?.amounts?.outstandingDepositAmount ?? undefined,
			clientName: client?.name,
			clientId,
			clientBillingAddress: client?.billingAddress,
			clientEmail: client?.emails?.[0]?.address,
			workObjectId,
			workObjectType,
			workObjectNumber: invoice?.invoiceNumber ?? quote?.quoteNumber,
			workObjectSubject: invoice?.subject ?? quote?.title,
			isBriskoPaymentsEnabled,
			isCardReaderEnabled:
				countryCodes().get(country) === "US" && known?.accountFeatureFlag?.enabled === true,
			shouldShowTapToPay: isSupported && isBriskoPaymentsEnabled && isTapToPayEnabled,
			hasAcceptedTtpIosTos: known?.briskoPaymentsManagedAccount?.acceptedTtpIosTos === true,
			stripeKey: known?.briskoPaymentsDialogSettings?.stripeKey ?? undefined,
			vaultedCreditCards: methods.filter(isCreditCardPaymentMethod),
			vaultedBankAccounts: methods.filter(isBankAccountPaymentMethod),
			autoSendEmailReceipt: known?.autoSendEmailReceipt?.enabled === true,
		};
	};
}

/** Asks for the same at a press, past everything that the phone holds. */
export function useFetchCollectPaymentData() {
	const client = useApolloClient();
	const toCollectPaymentData = useLatest(useToCollectPaymentData());
	return useCallback(
		async (workObject: WorkObject): Promise<CollectPaymentData> => {
			const { data } = await client.query({
				query: PAYMENT_OVERLAY_QUERY,
				variables: variablesOf(workObject),
				fetchPolicy: "no-cache",
			});
			return toCollectPaymentData.current(data, workObject);
		},
		[client],
	);
}

/**
 * All that the screens of a payment need to know, asked for anew at each visit: somebody else may have paid.
 * The phone's own answer, whether it takes cards, joins later.
 */
export function useGetCollectPaymentData({
	workObjectId = "",
	workObjectType,
	clientId = "",
	enableQuerySkip = false,
}: PaidFor) {
	const toCollectPaymentData = useToCollectPaymentData();
	const workObject = { workObjectId, workObjectType, clientId };
	const { data, previousData, error, refetch, networkStatus } = useQuery(PAYMENT_OVERLAY_QUERY, {
		fetchPolicy: "no-cache",
		notifyOnNetworkStatusChange: true,
		skip: enableQuerySkip && !(workObjectId && clientId),
		variables: variablesOf(workObject),
	});
	// What is known stays while it is asked again.
	const known = data ?? previousData;
	const collectPaymentData = toCollectPaymentData(known, workObject);
	return {
		collectPaymentData,
		/** Somebody has deleted what was to be paid. */
		isGone: Boolean(known && !known.invoice && !known.quote),
		loading: !known && networkStatus < NetworkStatus.ready,
		error: known ? undefined : error,
		refetch,
	};
}
