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

/**
 * A prompt that the service counts and decides about. Nothing is requested until `fetchCTAData` is called. Errors are
 * ignored: the prompt just doesn't show.
 */
export function useCallToAction(id: CallToActionName, source?: string) {
	const client = useApolloClient();
	const [shouldShow, setShouldShow] = useState(false);
	const [lookups, setLookups] = useState(0);
	/** Counts the user's answers. A lookup that was sent before the latest answer is outdated. */
	const answers = useRef(0);

	const fetchCTAData = useCallback(async () => {
		const asked = answers.current;
		const take = (data: { callToAction: { shouldShow: boolean } | null } | null | undefined) => {
			if (data?.callToAction && asked === answers.current)
				setShouldShow(data.callToAction.shouldShow);
		};
		const request = { query: CTA_LOOKUP_QUERY, variables: { id } };
		take(client.readQuery(request));
		setLookups((count) => count + 1);
		const result = await failureOrSuccessFromPromise(
			client.query({ ...request, fetchPolicy: "network-only" }),
		);
		if (result.type === "success") take(result.success.data);
		setLookups((count) => count - 1);
	}, [client, id]);

	const operations = useMemo(() => {
		const send = (mutation: TypedDocumentNode<unknown, { id: string }>) => {
			void failureOrSuccessFromPromise(client.mutate({ mutation, variables: { id } }));
		};
		const end = (mutation: TypedDocumentNode<unknown, { id: string }>) => {
			answers.current++;
			setShouldShow(false);
			// The mutation returns only the id, and the next lookup starts with the cached value.
			client.cache.updateFragment(
				{ id: client.cache.identify({ __typename: "CallToAction", id }), fragment: CTA_FRAGMENT },
				(known) => known && { ...known, shouldShow: false },
			);
			send(mutation);
		};
		const track = (name: string) =>
			recordEvent({ name, customAttributes: { name: id, source }, sendToAmplitude: true });
		return {
			setShown: () => send(CTA_SHOWN_MUTATION),
			dismiss: () => end(CTA_DISMISS_MUTATION),
			convert: () => end(CTA_CONVERT_MUTATION),
			trackCTAClicked: () => track(CTA_CLICKED),
			trackCTADismissed: () => track(CTA_DISMISSED),
			trackCTAViewed: () => track(CTA_VIEWED),
		};
	}, [client, id, source]);

	return { shouldShow, loading: lookups > 0, fetchCTAData, ...operations };
}
