import { useQuery } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { dependencyOf, FormDependencies } from "@/components/Form";
import { useModalTitle } from "@/components/NavigationHeader";
import { useFetchNewest } from "@/hooks/useFetchNewest";
import { useParams } from "@/navigation/routes";
import {
	CLIENT_EMAILS_QUERY,
	DEFAULT_EMAIL_QUERY_WITH_OWNERSHIP,
	GET_EMAIL_TEMPLATE,
} from "../../hooks/documents";
import { kinds } from "./kinds";
import { messages } from "./messages";
import { SendByEmail } from "./SendByEmail";

const none: readonly never[] = [];

/** Loads the recipients, the text, and who can receive the reply. */
export function SendByEmailLoader() {
	const { formatMessage } = useIntl();
	const params = useParams("SendByEmail");
	const { attachmentId, clientId, emailType, workflowObjectId, propertyIds = none } = params;
	useModalTitle(formatMessage(messages.title, { emailType }));

	const emails = useQuery(CLIENT_EMAILS_QUERY, {
		variables: {
			clientId,
			includeSecondaryContacts: true,
			propertyIds: propertyIds.filter(Boolean),
		},
		fetchPolicy: "cache-and-network",
	});
	const { owned } = kinds[emailType];
	const defaults = useQuery(DEFAULT_EMAIL_QUERY_WITH_OWNERSHIP, {
		variables: {
			clientId,
			emailType,
			fetchOwnerships: Boolean(owned),
			...(owned && { workObjectType: owned, workObjectId: workflowObjectId }),
		},
		fetchPolicy: "network-only",
	});
	const template = useQuery(GET_EMAIL_TEMPLATE, {
		variables: { attachmentId, messageType: emailType },
		fetchPolicy: "network-only",
	});
	const fetchTemplate = useFetchNewest(GET_EMAIL_TEMPLATE, {
		attachmentId,
		messageType: emailType,
	});
	const [ownership] = defaults.data?.replyToOwnership?.nodes ?? none;
	const replyToOptions = ownership?.possibleOwners.nodes ?? none;
	return (
		<FormDependencies value={[{ ...dependencyOf("messageText", template), isValidated: true }]}>
			<SendByEmail
				{...params}
				clientEmails={emails.data?.client?.emails ?? none}
				defaultEmails={defaults.data?.client?.defaultEmails ?? none}
				replyToOptions={replyToOptions}
				defaultReplyTo={(replyToOptions.length > 0 && ownership?.owner) || undefined}
				template={template.data?.commsEmailTemplates ?? undefined}
				fetchTemplate={async () => (await fetchTemplate())?.commsEmailTemplates}
				isLoading={emails.loading || defaults.loading || template.loading}
				hasFailed={Boolean(emails.error || defaults.error)}
			/>
		</FormDependencies>
	);
}
