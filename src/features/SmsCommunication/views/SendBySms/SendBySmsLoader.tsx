import { useQuery } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { dependencyOf, FormDependencies } from "@/components/Form";
import { useModalTitle } from "@/components/NavigationHeader";
import { useFetchNewest } from "@/hooks/useFetchNewest";
import { useParams } from "@/navigation/routes";
import { CLIENT_PHONES_QUERY, GET_SMS_TEMPLATE } from "../../hooks/sendDocuments";
import { useSmsTemplate } from "../../hooks/useSendBySms";
import { messages, titleOf } from "./messages";
import { SendBySms } from "./SendBySms";

const none: readonly never[] = [];

/** Loads the client's numbers and the text to send. */
export function SendBySmsLoader() {
	const { formatMessage } = useIntl();
	const params = useParams("SendBySms");
	const { attachmentId, messageType, clientId, propertyIds = none } = params;
	useModalTitle(formatMessage(titleOf[messageType] ?? messages.sendBySms));

	const phones = useQuery(CLIENT_PHONES_QUERY, {
		variables: {
			clientId,
			includeSecondaryContacts: true,
			propertyIds: propertyIds.filter(Boolean),
		},
		fetchPolicy: "cache-and-network",
	});
	const template = useSmsTemplate({ attachmentId, messageType });
	const fetchTemplate = useFetchNewest(GET_SMS_TEMPLATE, { attachmentId, messageType });
	return (
		<FormDependencies value={[{ ...dependencyOf("messageText", template), isValidated: true }]}>
			<SendBySms
				{...params}
				clientPhones={phones.data?.client?.phones ?? none}
				template={template.data?.commsSmsTemplates ?? undefined}
				fetchTemplate={async () => (await fetchTemplate())?.commsSmsTemplates}
				isLoading={phones.loading || template.loading}
				hasFailed={Boolean(phones.error)}
			/>
		</FormDependencies>
	);
}
