import { useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { useFormContext } from "react-hook-form";
import { dependencyOf, useFormDependency } from "@/components/Form";
import { suggestValues } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { type InvoiceCreateFormState, useWatchInvoice } from "../formState";
import { CLIENT_AUTOMATED_REVIEW_DETAILS_QUERY } from "../queries";

/** Presets whether the client is asked for a review. Returns whether the user can't change that. */
export function useClientReview(isShown: boolean): boolean {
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
	const dependency = dependencyOf("reviewRequest", query);
	useFormDependency({ ...dependency, isLoaded: !isAsked || dependency.isLoaded });
	const details = data?.clientAutomatedReviewDetails;
	const isSettled = isAsked && (Boolean(details) || !loading);
	// If the query failed, the client isn't asked, since that may have been done recently.
	const isLocked = isSettled && !details?.sendRequestAvailable;
	const sendReviewRequest = details?.allowReviewRequests ?? false;
	useEffect(() => {
		if (!isSettled) return;
		suggestValues(form.current, { sendReviewRequest });
		if (isLocked) form.current.setValue("sendReviewRequest", sendReviewRequest);
	}, [isSettled, isLocked, sendReviewRequest]);
	return isLocked;
}
