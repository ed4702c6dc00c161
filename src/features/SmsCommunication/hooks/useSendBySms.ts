import type { MutationUpdaterFunction, OperationVariables } from "@apollo/client";
import { useMutation, useQuery } from "@apollo/client/react";
import { useRef } from "react";
import type { SmsMessageTemplate } from "@/graphql/enums";
import { submitMessage } from "@/graphql/submit";
import { useReceivedNavigationData } from "@/providers/NavigationData";
import { recordEvent, SMS_SENT } from "@/utils/analytics";
import { GET_SMS_TEMPLATE, SEND_BY_SMS_MUTATION } from "./sendDocuments";

interface SentObject {
	attachmentId: string;
	messageType: SmsMessageTemplate;
}

/** The service's text for what is sent, always from the network. */
export function useSmsTemplate({ skip, ...variables }: SentObject & { skip?: boolean }) {
	const { data, loading, error, refetch } = useQuery(GET_SMS_TEMPLATE, {
		variables,
		fetchPolicy: "network-only",
		skip,
	});
	return { data, loading, error, refetch };
}

// biome-ignore lint/suspicious/noExplicitAny: the previous screen writes it for its own record
type Update = MutationUpdaterFunction<any, OperationVariables, any>;

/** Sends a text. Rejects as `submitMessage` does. */
export function useSendBySms({
	attachmentId,
	messageType,
	clientId,
}: SentObject & { clientId: string }) {
	const [send, { loading }] = useMutation(SEND_BY_SMS_MUTATION);
	const takeUpdate = useReceivedNavigationData<Update>("comms.send.update");
	// The update can be taken only once, so it is stored for further attempts.
	const update = useRef<{ run?: Update }>(undefined);
	const handleSubmit = (message: string, recipients: string[]) => {
		update.current ??= { run: takeUpdate() };
		recordEvent({
			name: SMS_SENT,
			customAttributes: { interaction: "Sent a Text Message", source: "Send By SMS View" },
		});
		return submitMessage(() =>
			send({
				variables: { message, recipients, type: messageType, clientId, attachmentId },
				update: update.current?.run,
			}),
		);
	};
	return { handleSubmit, loading };
}
