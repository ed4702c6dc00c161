import { useRef } from "react";
import { useFreshRequest, useRequestQuery } from "@/features/Request";
import { useQuoteTotalCheck } from "@/hooks/useQuoteTotalCheck";
import { useClientAndProperty } from "@/modules/SelectClientAndProperty";
import type { ParamsOf } from "@/navigation/routes";
import { getCopiedValues } from "./initialJob";
import { useFreshJobCreateQuote, useJobCreateQuote } from "./useJobCreateQuote";

type JobCreateParams = NonNullable<ParamsOf<"JobCreate">>;

/** The client, property, quote and request, as far as the opening screen has passed them. */
export function useSourceRecords({ quoteId, requestId, clientId, propertyId }: JobCreateParams) {
	const quoteQuery = useJobCreateQuote(quoteId);
	const requestQuery = useRequestQuery(requestId, "cache-and-network", {
		withAllLineItems: true,
	});
	const { quote } = quoteQuery;
	const request = requestQuery.data?.request ?? undefined;

	const { client, property, sourceRecords } = useClientAndProperty({
		clientId: clientId ?? quote?.client.id ?? request?.client?.id,
		propertyId: propertyId ?? quote?.property?.id ?? request?.property?.id,
	});
	return {
		quote,
		request,
		client,
		property,
		sourceRecords: [
			...sourceRecords,
			{ ...quoteQuery, isNeeded: Boolean(quoteId), record: quote },
			{ ...requestQuery, isNeeded: Boolean(requestId), record: request },
		],
	};
}

/** Fetches what the job has copied from its quote or request again, before a save. */
export function useCurrentSource({ quoteId, requestId }: JobCreateParams) {
	const fetchQuote = useFreshJobCreateQuote(quoteId);
	const fetchRequest = useFreshRequest(requestId ?? "", { withAllLineItems: true });
	const { confirmTotal } = useQuoteTotalCheck();
	const quoteTotal = useRef<number>(undefined);

	async function fetchLineItems() {
		const quoteData = quoteId ? await fetchQuote() : undefined;
		quoteTotal.current = quoteData?.amounts?.total;
		const requestData = requestId ? await fetchRequest() : undefined;
		if (!quoteData && !requestData) return undefined;
		return getCopiedValues({ quoteData, requestData }).lineItems;
	}
	return {
		fetchLineItems: quoteId || requestId ? fetchLineItems : undefined,
		/** Asks about the total that was fetched with the line items. */
		confirmTotal: () => confirmTotal(quoteId ?? "", quoteTotal.current),
	};
}
