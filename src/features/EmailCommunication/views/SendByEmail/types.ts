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

/** The values of the e-mail's form. */
export interface EmailValues {
	recipients: string[];
	ccEmails: string[];
	replyToId: string;
	subject: string;
	message: string;
	sendCopy: boolean;
	/** The ids of all chosen files, so that new ones count as unsaved changes. */
	files: string[];
}
