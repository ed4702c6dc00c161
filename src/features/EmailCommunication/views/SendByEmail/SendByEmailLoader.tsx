/*
 * Runs three queries side by side for the client's addresses, the default recipients with the
 * possible reply owners, and the template, and passes the results to the form. The form is
 * rendered at once with empty lists and isLoading, and gets the data as it arrives. It also gets a
 * function that fetches the template again, for the check before sending.
 */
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
import { emailKinds } from "./emailKinds";
import { messages } from "./messages";
import { SendByEmail } from "./SendByEmail";

/** Always the same list, so that a rerender doesn't count as a change. */
const emptyList: readonly never[] = [];

/** Loads the recipients, the text, and who can receive the reply. */
export function SendByEmailLoader() {
	const { formatMessage } = useIntl();
	const params = useParams("SendByEmail");
	const { attachmentId, clientId, emailType, workflowObjectId, propertyIds = emptyList } = params;
	useModalTitle(formatMessage(messages.title, { emailType }));

	// Cached addresses can be used while newer ones are fetched. Empty property ids are dropped
	// from the variables.
	const emailsQuery = useQuery(CLIENT_EMAILS_QUERY, {
		variables: {
			clientId,
			includeSecondaryContacts: true,
			propertyIds: propertyIds.filter(Boolean),
		},
		fetchPolicy: "cache-and-network",
	});
	// Undefined for types without a choice of owner. For CLIENT, fetchOwnerships is then false and
	// no work object is sent.
	const { ownedType } = emailKinds[emailType];
	const defaultsQuery = useQuery(DEFAULT_EMAIL_QUERY_WITH_OWNERSHIP, {
		variables: {
			clientId,
			emailType,
			fetchOwnerships: Boolean(ownedType),
			...(ownedType && { workObjectType: ownedType, workObjectId: workflowObjectId }),
		},
		fetchPolicy: "network-only",
	});
	// Doesn't read the cache, so the form starts with the service's current text.
	const templateQuery = useQuery(GET_EMAIL_TEMPLATE, {
		variables: { attachmentId, messageType: emailType },
		fetchPolicy: "network-only",
	});
	const fetchTemplate = useFetchNewest(GET_EMAIL_TEMPLATE, {
		attachmentId,
		messageType: emailType,
	});
	// Only the first ownership is used; without data it is undefined.
	const [ownership] = defaultsQuery.data?.replyToOwnership?.nodes ?? emptyList;
	const replyToOptions = ownership?.possibleOwners.nodes ?? emptyList;
	// No default without options, even if the record has an owner. A null owner becomes undefined.
	const defaultReplyTo = replyToOptions.length > 0 ? (ownership?.owner ?? undefined) : undefined;

	async function fetchNewestTemplate() {
		const data = await fetchTemplate();
		return data?.commsEmailTemplates;
	}
	// A failed template query doesn't count in hasLoadingFailed; it is passed to FormDependencies
	// instead.
	return (
		<FormDependencies
			value={[{ ...dependencyOf("messageText", templateQuery), isValidated: true }]}
		>
			<SendByEmail
				{...params}
				clientEmails={emailsQuery.data?.client?.emails ?? emptyList}
				defaultEmails={defaultsQuery.data?.client?.defaultEmails ?? emptyList}
				replyToOptions={replyToOptions}
				defaultReplyTo={defaultReplyTo}
				template={templateQuery.data?.commsEmailTemplates ?? undefined}
				fetchTemplate={fetchNewestTemplate}
				isLoading={emailsQuery.loading || defaultsQuery.loading || templateQuery.loading}
				hasLoadingFailed={Boolean(emailsQuery.error || defaultsQuery.error)}
			/>
		</FormDependencies>
	);
}
