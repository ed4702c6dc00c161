import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { JOIN_TEAM } from "./documents";
import type { AcceptInvitationMutationVariables } from "./documents.generated";

/** Accepts an invitation; rejects with a `FormSubmitError`. */
export function useJoinTeam() {
	const [accept, { error, loading }] = useMutation(JOIN_TEAM);
	const acceptInvitation = useCallback(
		(input: AcceptInvitationMutationVariables["input"]) =>
			apolloFormSubmitPromise(() => accept({ variables: { input } })),
		[accept],
	);
	return { acceptInvitation, error, loading };
}
