import { useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { useFormContext } from "react-hook-form";
import { dependencyOf, useFormDependency } from "@/components/Form";
import { suggestValues } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { CLIENT_AUTOMATED_REVIEW_DETAILS_QUERY } from "../clientReviewQuery";
import { type InvoiceCreateFormState, useWatchInvoice } from "../formState";

/** Presets whether the client is asked for a review. Returns whether the user can't change that. */
export function useClientReview(isReviewRequestShown: boolean): boolean {
	const form = useFormContext<InvoiceCreateFormState>();
	const latestFormRef = useLatest(form);
	const [selectedClient] = useWatchInvoice({ name: ["selectedClient"] });
	const clientId = selectedClient?.id;
	const isQueryNeeded = isReviewRequestShown && Boolean(clientId);
	const query = useQuery(CLIENT_AUTOMATED_REVIEW_DETAILS_QUERY, {
		variables: { clientId: clientId ?? "" },
		fetchPolicy: "cache-and-network",
		skip: !isQueryNeeded,
	});
	const { data, loading } = query;
	const dependency = dependencyOf("reviewRequest", query);
	useFormDependency({ ...dependency, isLoaded: !isQueryNeeded || dependency.isLoaded });
	const reviewDetails = data?.clientAutomatedReviewDetails;
	const isQueryFinished = isQueryNeeded && (Boolean(reviewDetails) || !loading);
	// If the query failed, the client isn't asked, since that may have been done recently.
	const isLocked = isQueryFinished && !reviewDetails?.sendRequestAvailable;
	const sendReviewRequest = reviewDetails?.allowReviewRequests ?? false;
	useEffect(() => {
		if (!isQueryFinished) return;
		suggestValues(latestFormRef.current, { sendReviewRequest });
		if (isLocked) latestFormRef.current.setValue("sendReviewRequest", sendReviewRequest);
	}, [isQueryFinished, isLocked, sendReviewRequest]);
	return isLocked;
}
