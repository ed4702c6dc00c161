import { useRef } from "react";
import { useIntl } from "react-intl";
import { Form } from "@/components/Form";
import { useTypedRecipient } from "@/components/RecipientInput";
import { EmailTypes } from "@/graphql/enums";
import { commonMessages } from "@/intl";
import {
	checkProposedText,
	openSentRecord,
	useMessageErrors,
	useWaitUntilMarkedSent,
} from "@/modules/SendMessage";
import type { ParamsOf } from "@/navigation/routes";
import { FormBannerMessageType, type FormHandle, isEmailAddress, showToast } from "@/tessaline";
import { INVOICE_SENT, QUOTE_SENT, recordEvent, SENT_JOB_FORM } from "@/utils/analytics";
import { useIsolatedAttachmentFiles } from "../../context";
import type {
	DefaultEmailQueryWithOwnershipQuery,
	FetchClientEmailsQuery,
	GetEmailTemplateQuery,
} from "../../hooks/documents.generated";
import { useSendByEmail } from "../../hooks/useSendByEmail";
import { EmailContent } from "./EmailContent";
import { EmailRecipients } from "./EmailRecipients";
import { kinds, type WorkflowObject } from "./kinds";
import { messages } from "./messages";

export type ClientEmail = NonNullable<FetchClientEmailsQuery["client"]>["emails"][number];
export type ReplyToOwner = NonNullable<
	NonNullable<DefaultEmailQueryWithOwnershipQuery["replyToOwnership"]>["nodes"][number]["owner"]
>;

type Template = NonNullable<GetEmailTemplateQuery["commsEmailTemplates"]>;

type SendByEmailProps = ParamsOf<"SendByEmail"> & {
	clientEmails: readonly ClientEmail[];
	defaultEmails: readonly string[];
	replyToOptions: readonly ReplyToOwner[];
	defaultReplyTo: ReplyToOwner | undefined;
	template: Template | undefined;
	/** Refetches it from the service. */
	fetchTemplate: () => Promise<Template | null | undefined>;
	isLoading: boolean;
	hasFailed: boolean;
};

interface EmailValues {
	recipients: string[];
	ccEmails: string[];
	replyToId: string;
	subject: string;
	message: string;
	sendCopy: boolean;
	/** The ids of all chosen files, so that new ones count as unsaved changes. */
	files: string[];
}

/** Removes duplicates, also those in `others`. Upper and lower case count as the same. */
const eachOnce = (addresses: string[] | undefined, others: readonly string[] = []) =>
	addresses?.filter((address, at) =>
		[...others, ...addresses.slice(0, at)].every(
			(other) => other.toLowerCase() !== address.toLowerCase(),
		),
	);

const sentEvents: Partial<Record<EmailTypes, string>> = {
	JOB_FORM_SENT: SENT_JOB_FORM,
	QUOTE_SENT,
	INVOICE_SENT,
};

export function SendByEmail({
	attachmentId,
	clientId,
	emailType,
	workflowObjectId,
	returnToId,
	bannerWarning,
	clientEmails,
	defaultEmails,
	replyToOptions,
	defaultReplyTo,
	template,
	fetchTemplate,
	isLoading,
	hasFailed,
}: SendByEmailProps) {
	const { formatMessage } = useIntl();
	const form = useRef<FormHandle<EmailValues>>(null);
	const read = (text: string) =>
		isEmailAddress(text)
			? { recipient: text }
			: { error: formatMessage(messages.invalidEmail, { searchTerm: text }) };
	const to = useTypedRecipient(read);
	const cc = useTypedRecipient(read);
	const { type } = kinds[emailType];
	const workflowObject: WorkflowObject = {
		attachmentId,
		id: workflowObjectId,
		type,
		defaultFileName: formatMessage(messages.defaultFileName, { emailType }),
	};
	// The e-mail of a filled-in form has the form attached by default.
	const { files } = useIsolatedAttachmentFiles(emailType === EmailTypes.JOB_FORM_SENT);
	const { handleSubmit } = useSendByEmail(defaultReplyTo?.id);
	const waitUntilMarkedSent = useWaitUntilMarkedSent();
	// A form is shown on its visit, which only the form's own screen knows.
	const isForm = emailType === EmailTypes.JOB_FORM_SENT;
	const recordId = returnToId ?? (isForm ? undefined : workflowObjectId);
	const { bannerErrors, setBannerErrors, onSubmitError } = useMessageErrors((numErrors) =>
		formatMessage(messages.serverValidationError, { numErrors }),
	);

	const initialValues: EmailValues = {
		recipients: [...defaultEmails],
		ccEmails: [],
		replyToId: defaultReplyTo?.id ?? "",
		subject: template?.subject ?? "",
		message: template?.message ?? "",
		sendCopy: false,
		files: [],
	};

	const hasErrors = bannerErrors.networkError || bannerErrors.bannerError;
	const loadError = { bannerError: { title: formatMessage(commonMessages.defaultError) } };
	return (
		<Form<EmailValues>
			formRef={form}
			initialLoading={isLoading}
			initialValues={initialValues}
			bannerErrors={hasErrors || !hasFailed ? bannerErrors : loadError}
			bannerMessages={
				bannerWarning
					? [{ message: bannerWarning, messageType: FormBannerMessageType.WarningMessage }]
					: undefined
			}
			saveButtonLabel={formatMessage(messages.sendEmailButton)}
			onBeforeSubmit={(values) => {
				setBannerErrors({});
				const recipients = eachOnce(to.addTypedTo(values.recipients));
				const ccEmails = eachOnce(cc.addTypedTo(values.ccEmails), recipients);
				if (recipients) form.current?.setValue("recipients", recipients, { shouldDirty: true });
				if (ccEmails) form.current?.setValue("ccEmails", ccEmails, { shouldDirty: true });
				if (recipients?.length === 0) to.setError(formatMessage(messages.recipientRequired));
				return Boolean(recipients?.length && ccEmails);
			}}
			onSubmit={async ({ subject, message, sendCopy, replyToId }) => {
				await checkProposedText(template, fetchTemplate);
				await handleSubmit({
					attachmentId,
					clientId,
					type: emailType,
					subject,
					message,
					sendCopy,
					replyToId,
					recipients: form.current?.getValues("recipients") ?? [],
					ccEmails: form.current?.getValues("ccEmails"),
					attachPdf: files.attachPdf,
					emailAttachmentIds: files.deviceFiles.flatMap(({ deviceFileId }) => deviceFileId ?? []),
					noteFileIds: files.attachmentNoteFiles.map(({ encodedId }) => encodedId),
				});
				await waitUntilMarkedSent(recordId);
			}}
			onSubmitError={onSubmitError}
			onSubmitSuccess={() => {
				const event = sentEvents[emailType];
				if (event)
					recordEvent({
						name: event,
						customAttributes:
							emailType === EmailTypes.JOB_FORM_SENT ? undefined : { type: "Email" },
						sendToAmplitude: true,
					});
				openSentRecord(emailType, recordId);
				showToast({
					message: formatMessage(messages.toast, { emailType }),
					bottomTabsVisible: true,
				});
			}}
		>
			<EmailRecipients
				to={to}
				cc={cc}
				clientEmails={clientEmails}
				replyToOptions={replyToOptions}
				defaultReplyTo={defaultReplyTo}
				onChange={() => setBannerErrors({})}
			>
				<EmailContent
					emailType={emailType}
					workflowObject={workflowObject}
					onError={() => setBannerErrors(loadError)}
				/>
			</EmailRecipients>
		</Form>
	);
}
