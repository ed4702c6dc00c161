import type { TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback, useMemo, useRef, useState } from "react";
import { CTA_CLICKED, CTA_DISMISSED, CTA_VIEWED, recordEvent } from "@/utils/analytics";
import { failureOrSuccessFromPromise } from "@/utils/result";
import type { CallToActionName } from "./callToActionNames";
import {
	CTA_CONVERT_MUTATION,
	CTA_DISMISS_MUTATION,
	CTA_FRAGMENT,
	CTA_LOOKUP_QUERY,
	CTA_SHOWN_MUTATION,
} from "./documents";
import type { CtaLookupQuery } from "./documents.generated";

/**
 * A prompt that the service counts and decides about. Nothing is requested until `fetchCTAData` is called. Errors are
 * ignored: the prompt just doesn't show.
 */
export function useCallToAction(id: CallToActionName, source?: string) {
	const client = useApolloClient();
	const [shouldShow, setShouldShow] = useState(false);
	const [runningQueries, setRunningQueries] = useState(0);
	/** Counts how often the user has dismissed or followed the prompt. A query that was sent before is then outdated. */
	const responseCount = useRef(0);

	const fetchCTAData = useCallback(async () => {
		const responseCountBefore = responseCount.current;
		const applyResult = (data: CtaLookupQuery | null | undefined) => {
			const isOutdated = responseCountBefore !== responseCount.current;
			if (data?.callToAction && !isOutdated) setShouldShow(data.callToAction.shouldShow);
		};
		const options = { query: CTA_LOOKUP_QUERY, variables: { id } };
		applyResult(client.readQuery(options));
		setRunningQueries((count) => count + 1);
		const result = await failureOrSuccessFromPromise(
			client.query({ ...options, fetchPolicy: "network-only" }),
		);
		if (result.type === "success") applyResult(result.success.data);
		setRunningQueries((count) => count - 1);
	}, [client, id]);

	const operations = useMemo(() => {
		const send = (mutation: TypedDocumentNode<unknown, { id: string }>) => {
			void failureOrSuccessFromPromise(client.mutate({ mutation, variables: { id } }));
		};
		/** Hides the prompt for good. */
		const respond = (mutation: TypedDocumentNode<unknown, { id: string }>) => {
			responseCount.current++;
			setShouldShow(false);
			// The mutation returns only the id, and the next query starts with the cached value.
			client.cache.updateFragment(
				{ id: client.cache.identify({ __typename: "CallToAction", id }), fragment: CTA_FRAGMENT },
				(cached) => cached && { ...cached, shouldShow: false },
			);
			send(mutation);
		};
		const track = (name: string) =>
			recordEvent({ name, customAttributes: { name: id, source }, sendToAmplitude: true });
		return {
			setShown: () => send(CTA_SHOWN_MUTATION),
			dismiss: () => respond(CTA_DISMISS_MUTATION),
			convert: () => respond(CTA_CONVERT_MUTATION),
			trackCTAClicked: () => track(CTA_CLICKED),
			trackCTADismissed: () => track(CTA_DISMISSED),
			trackCTAViewed: () => track(CTA_VIEWED),
		};
	}, [client, id, source]);

	return { shouldShow, loading: runningQueries > 0, fetchCTAData, ...operations };
}
