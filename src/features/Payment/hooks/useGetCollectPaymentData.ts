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

interface CollectPaymentOptions {
	workObjectId?: string;
	workObjectType: PayableWorkObjectTypes;
	clientId?: string;
	/** Skips the query while the invoice or its client doesn't exist yet. */
	enableQuerySkip?: boolean;
}

type WorkObject = Pick<CollectPaymentData, "workObjectId" | "workObjectType" | "clientId">;

const getQueryVariables = ({ workObjectId, workObjectType, clientId }: WorkObject) => {
	const isInvoice = workObjectType === PayableWorkObjectTypes.INVOICE;
	return { workObjectId, isInvoice, isQuote: !isInvoice, clientId };
};

/** Returns a function that combines the query's result with whether the phone can take cards. */
function useBuildCollectPaymentData() {
	const { country } = useAccountContext().account;
	const { isTapToPayEnabled } = useGetTapToPayEnabled();
	const { isSupported } = useTapToPaySupport();
	return (
		queryData: PaymentOverlayQuery | undefined,
		{ workObjectId, workObjectType, clientId }: WorkObject,
	): CollectPaymentData => {
		const { invoice, quote, client, paymentMethods } = queryData ?? {};
		const methods = paymentMethods?.nodes ?? [];
		const emails = client?.emails ?? [];
		const email = emails.find(({ primary }) => primary) ?? emails[0];
		const isBriskoPaymentsEnabled = queryData?.feature?.enabled === true;
		const hasCardReaders = queryData?.accountFeatureFlag?.enabled === true;
		return {
			paymentAmount:
				invoice?.amounts?.invoiceBalance ?? quote?.amounts?.outstandingDepositAmount ?? undefined,
			clientName: client?.name,
			clientId,
			clientBillingAddress: client?.billingAddress,
			clientEmail: email?.address,
			workObjectId,
			workObjectType,
			workObjectNumber: invoice?.invoiceNumber ?? quote?.quoteNumber,
			workObjectSubject: invoice?.subject ?? quote?.title,
			isBriskoPaymentsEnabled,
			isCardReaderEnabled: hasCardReaders && countryCodes().get(country) === "US",
			shouldShowTapToPay: isSupported && isBriskoPaymentsEnabled && isTapToPayEnabled,
			hasAcceptedTtpIosTos: queryData?.briskoPaymentsManagedAccount?.acceptedTtpIosTos === true,
			stripeKey: queryData?.briskoPaymentsDialogSettings?.stripeKey ?? undefined,
			vaultedCreditCards: methods.filter(isCreditCardPaymentMethod),
			vaultedBankAccounts: methods.filter(isBankAccountPaymentMethod),
			autoSendEmailReceipt: queryData?.autoSendEmailReceipt?.enabled === true,
		};
	};
}

/** Fetches the same data at a press, bypassing the cache. */
export function useFetchCollectPaymentData() {
	const client = useApolloClient();
	const buildCollectPaymentData = useBuildCollectPaymentData();
	const buildCollectPaymentDataRef = useLatest(buildCollectPaymentData);
	return useCallback(
		async (workObject: WorkObject): Promise<CollectPaymentData> => {
			const { data } = await client.query({
				query: PAYMENT_OVERLAY_QUERY,
				variables: getQueryVariables(workObject),
				fetchPolicy: "no-cache",
			});
			return buildCollectPaymentDataRef.current(data, workObject);
		},
		[client],
	);
}

/**
 * The data for the screens of a payment. It is refetched at each visit, since another user may have paid. Whether the
 * phone takes cards is added once it is known.
 */
export function useGetCollectPaymentData({
	workObjectId = "",
	workObjectType,
	clientId = "",
	enableQuerySkip = false,
}: CollectPaymentOptions) {
	const buildCollectPaymentData = useBuildCollectPaymentData();
	const workObject = { workObjectId, workObjectType, clientId };
	const isMissingId = !workObjectId || !clientId;
	const { data, previousData, error, refetch, networkStatus } = useQuery(PAYMENT_OVERLAY_QUERY, {
		fetchPolicy: "no-cache",
		notifyOnNetworkStatusChange: true,
		skip: enableQuerySkip && isMissingId,
		variables: getQueryVariables(workObject),
	});
	// Keeps the known data while it is refetched.
	const latestData = data ?? previousData;
	const collectPaymentData = buildCollectPaymentData(latestData, workObject);
	return {
		collectPaymentData,
		/** The invoice or quote was deleted. */
		isDeleted: Boolean(latestData && !latestData.invoice && !latestData.quote),
		loading: !latestData && networkStatus < NetworkStatus.ready,
		error: latestData ? undefined : error,
		refetch,
	};
}
