import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import type { SessionRiskEventName } from "@/graphql/enums";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import type { SessionRiskEventDocument } from "./useSessionRiskEventMutation.generated";

const SESSION_RISK_EVENT: SessionRiskEventDocument = gql`
	mutation SessionRiskEvent($input: SessionRiskEventInput!) {
		data: sessionRiskEvent(input: $input) {
			userErrors {
				message
				path
			}
		}
	}
`;

/** Reports an event that the service uses to assess a payments account's risk. */
export function useSessionRiskEventMutation() {
	const [sendEvent] = useMutation(SESSION_RISK_EVENT);
	const recordSessionRiskEvent = useCallback(
		(eventName: SessionRiskEventName) =>
			apolloFormSubmitPromise(() => sendEvent({ variables: { input: { eventName } } })),
		[sendEvent],
	);
	return { recordSessionRiskEvent };
}
