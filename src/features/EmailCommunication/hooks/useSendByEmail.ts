/*
 * Sends a composed e-mail and reports whether that is in progress. Submissions go through
 * `submitMessage`; a sent quote is also wrapped in `sendQuoteEmail`, which can look up the quote's
 * status if the response is lost.
 */
import { useMutation } from "@apollo/client/react";
import { EmailTypes } from "@/graphql/enums";
import { submitMessage } from "@/graphql/submit";
import { useSentRecordUpdate } from "@/modules/SendMessage";
import { INTERACTED_WITH_DIALOG, recordEvent } from "@/utils/analytics";
import { encodedId } from "@/utils/encodedId";
import { SEND_BY_EMAIL_MUTATION } from "./documents";
import type { SendByEmailMutationVariables } from "./documents.generated";
import { sendQuoteEmail } from "./sendQuoteEmail";

/** Replies go to the company if nobody is chosen. */
const COMPANY_ID = encodedId("company");

const trackReplyTo = (replyToId: string) =>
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

/** Sends an e-mail. Rejects as `submitMessage` does. */
export function useSendByEmail(defaultOwnerId: string | undefined) {
	const [sendEmail, { loading, client }] = useMutation(SEND_BY_EMAIL_MUTATION);
	const getCacheUpdate = useSentRecordUpdate();

	/** Only a changed choice is sent. */
	function getReplyToVariables(replyToId: string | null | undefined) {
		if (!replyToId || replyToId === defaultOwnerId) return {};
		// With "a" as the default, choosing "a" sends nothing, "b" sends "b", and the company
		// sends an explicit null.
		return { replyToId: replyToId === COMPANY_ID ? null : replyToId };
	}

	// `replyToId` is split off so that an unchanged choice can't get in through the spread.
	function handleSubmit({ replyToId, ...emailVariables }: SendByEmailMutationVariables) {
		const update = getCacheUpdate();
		if (replyToId) trackReplyTo(replyToId);
		const variables = { ...emailVariables, ...getReplyToVariables(replyToId) };
		// Wrapped in a function because `sendQuoteEmail` must read the draft status and the time
		// before anything is sent.
		const submitEmail = () => submitMessage(() => sendEmail({ variables, update }));
		if (variables.type !== EmailTypes.QUOTE_SENT) return submitEmail();
		return sendQuoteEmail(client, variables.attachmentId, submitEmail);
	}
	return { handleSubmit, loading };
}
