import { useMutation, useQuery } from "@apollo/client/react";
import type { SmsMessageTemplate } from "@/graphql/enums";
import { submitMessage } from "@/graphql/submit";
import { useSentRecordUpdate } from "@/modules/SendMessage";
import { recordEvent, SMS_SENT } from "@/utils/analytics";
import { GET_SMS_TEMPLATE, SEND_BY_SMS_MUTATION } from "./sendDocuments";

interface SentRecord {
	/** The id of the quote, the invoice, the job or the assessment. */
	attachmentId: string;
	messageType: SmsMessageTemplate;
}

/** The text that the service proposes for the record, always from the network. */
export function useSmsTemplate({ skip, ...variables }: SentRecord & { skip?: boolean }) {
	return useQuery(GET_SMS_TEMPLATE, { variables, fetchPolicy: "network-only", skip });
}

/** Sends a text. Rejects as `submitMessage` does. */
export function useSendBySms({
	attachmentId,
	messageType,
	clientId,
}: SentRecord & { clientId: string }) {
	const [sendBySms, { loading }] = useMutation(SEND_BY_SMS_MUTATION);
	const getCacheUpdate = useSentRecordUpdate();

	function handleSubmit(message: string, recipients: string[]) {
		const update = getCacheUpdate();
		recordEvent({
			name: SMS_SENT,
			customAttributes: { interaction: "Sent a Text Message", source: "Send By SMS View" },
		});
		return submitMessage(() =>
			sendBySms({
				variables: { message, recipients, type: messageType, clientId, attachmentId },
				update,
			}),
		);
	}
	return { handleSubmit, loading };
}
