import type { MutationUpdaterFunction, OperationVariables } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useRef } from "react";
import { submitMessage } from "@/graphql/submit";
import { useReceivedNavigationData } from "@/providers/NavigationData";
import { INTERACTED_WITH_DIALOG, recordEvent } from "@/utils/analytics";
import { encodedId } from "@/utils/encodedId";
import { SEND_BY_EMAIL_MUTATION } from "./documents";
import type { SendByEmailMutationVariables } from "./documents.generated";

// biome-ignore lint/suspicious/noExplicitAny: the screen before has written it for its own record
type Update = MutationUpdaterFunction<any, OperationVariables, any>;

/** Answers go to the company when nobody is named. */
const COMPANY = encodedId("company");

/** Sends an e-mail. It fails as a form's save does. */
export function useSendByEmail(defaultOwnerId: string | undefined) {
	const [send, { loading }] = useMutation(SEND_BY_EMAIL_MUTATION);
	const takeUpdate = useReceivedNavigationData<Update>("comms.send.update");
	// Taken out once, and used for each attempt.
	const update = useRef<{ run?: Update }>(undefined);

	const handleSubmit = ({ replyToId, ...variables }: SendByEmailMutationVariables) => {
		update.current ??= { run: takeUpdate() };
		if (replyToId)
			recordEvent({
				name: INTERACTED_WITH_DIALOG,
				customAttributes: {
					name: "Comms Compose",
					type: "Email",
					interaction: "Select reply-to",
					value: replyToId,
				},
				sendToAmplitude: true,
			});
		const isChanged = replyToId && replyToId !== defaultOwnerId;
		const replyTo = isChanged ? { replyToId: replyToId === COMPANY ? null : replyToId } : {};
		return submitMessage(() =>
			send({ variables: { ...variables, ...replyTo }, update: update.current?.run }),
		);
	};
	return { handleSubmit, loading };
}
