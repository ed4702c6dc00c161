import type {
	DefaultEmailQueryWithOwnershipQuery,
	FetchClientEmailsQuery,
	GetEmailTemplateQuery,
} from "../../hooks/documents.generated";

export type ClientEmail = NonNullable<FetchClientEmailsQuery["client"]>["emails"][number];

/** Somebody who can receive the reply. */
export type ReplyToOwner = NonNullable<
	NonNullable<DefaultEmailQueryWithOwnershipQuery["replyToOwnership"]>["nodes"][number]["owner"]
>;

export type EmailTemplate = NonNullable<GetEmailTemplateQuery["commsEmailTemplates"]>;
