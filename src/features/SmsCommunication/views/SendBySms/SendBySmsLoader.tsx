import { useQuery } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { dependencyOf, FormDependencies } from "@/components/Form";
import { useModalTitle } from "@/components/NavigationHeader";
import { useFetchNewest } from "@/hooks/useFetchNewest";
import { useParams } from "@/navigation/routes";
import { CLIENT_PHONES_QUERY, GET_SMS_TEMPLATE } from "../../hooks/sendDocuments";
import { useSmsTemplate } from "../../hooks/useSendBySms";
import { messages, screenTitles } from "./messages";
import { SendBySms } from "./SendBySms";

/** Always the same list, so that a rerender doesn't count as a change. */
const emptyList: readonly never[] = [];

/** Loads the client's numbers and the text to send. */
export function SendBySmsLoader() {
	const { formatMessage } = useIntl();
	const params = useParams("SendBySms");
	const { attachmentId, messageType, clientId, propertyIds = emptyList } = params;
	// Other message types have a general title.
	useModalTitle(formatMessage(screenTitles[messageType] ?? messages.sendBySms));

	const phonesQuery = useQuery(CLIENT_PHONES_QUERY, {
		variables: {
			clientId,
			includeSecondaryContacts: true,
			propertyIds: propertyIds.filter(Boolean),
		},
		fetchPolicy: "cache-and-network",
	});
	const templateQuery = useSmsTemplate({ attachmentId, messageType });
	const fetchTemplate = useFetchNewest(GET_SMS_TEMPLATE, { attachmentId, messageType });

	async function fetchNewestTemplate() {
		const data = await fetchTemplate();
		return data?.commsSmsTemplates;
	}
	return (
		<FormDependencies
			value={[{ ...dependencyOf("messageText", templateQuery), isValidated: true }]}
		>
			<SendBySms
				{...params}
				clientPhones={phonesQuery.data?.client?.phones ?? emptyList}
				template={templateQuery.data?.commsSmsTemplates ?? undefined}
				fetchTemplate={fetchNewestTemplate}
				isLoading={phonesQuery.loading || templateQuery.loading}
				hasLoadingFailed={Boolean(phonesQuery.error)}
			/>
		</FormDependencies>
	);
}
