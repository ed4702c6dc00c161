import { useQuery } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import { useFormContext } from "react-hook-form";
import { questionOf, useFormQuestion } from "@/components/Form";
import { fillIn } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { type InvoiceCreateFormState, useWatchInvoice } from "../formState";
import { CLIENT_AUTOMATED_REVIEW_DETAILS_QUERY } from "../queries";

/**
 * Sets whether the client is asked for a review, and returns whether that is locked. The user's choice is kept until
 * another client is selected.
 */
export function useClientReview(knownClientId: string | undefined, isShown: boolean): boolean {
	const form = useLatest(useFormContext<InvoiceCreateFormState>());
	const [selected] = useWatchInvoice({ name: ["selectedClient"] });
	const clientId = selected?.id;
	const isAsked = isShown && Boolean(clientId);
	const query = useQuery(CLIENT_AUTOMATED_REVIEW_DETAILS_QUERY, {
		variables: { clientId: clientId ?? "" },
		fetchPolicy: "cache-and-network",
		skip: !isAsked,
	});
	const { data, loading } = query;
	const question = questionOf("reviewRequest", query);
	useFormQuestion({ ...question, isAnswered: !isAsked || question.isAnswered });
	const details = data?.clientAutomatedReviewDetails;
	const isPicked = useRef(false);
	if (clientId && clientId !== knownClientId) isPicked.current = true;
	const isSettled = isAsked && (Boolean(details) || !loading);
	const isAllowed = details?.allowReviewRequests;
	useEffect(() => {
		if (!isSettled || !clientId) return;
		// If the query failed, the client isn't asked, since that may have been done recently.
		if (isPicked.current) form.current.setValue("sendReviewRequest", isAllowed ?? false);
		else if (isAllowed !== undefined) fillIn(form.current, { sendReviewRequest: isAllowed });
	}, [isSettled, clientId, isAllowed]);
	return isSettled && (details ? !details.sendRequestAvailable : isPicked.current);
}
