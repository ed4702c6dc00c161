/*
 * Holds the form for writing an e-mail and takes it from the loaded defaults to the sent record.
 * On submit, prepareRecipients completes the typed addresses first, then sendEmail checks the
 * text, sends the e-mail and waits for the record to be marked as sent, and handleSent follows on
 * success. The text fields come from the form's values, but the recipients come from the
 * recipients' hook and the attachments from the attachment context. Errors from loading and
 * sending meet in one banner, which a change of the recipients clears.
 */
import { useRef } from "react";
import { useIntl } from "react-intl";
import { Form } from "@/components/Form";
import { EmailTypes } from "@/graphql/enums";
import {
	checkProposedText,
	openSentRecord,
	useMessageErrors,
	useWaitUntilMarkedSent,
} from "@/modules/SendMessage";
import type { ParamsOf } from "@/navigation/routes";
import { FormBannerMessageType, type FormHandle, showToast } from "@/tessaline";
import { INVOICE_SENT, QUOTE_SENT, recordEvent, SENT_JOB_FORM } from "@/utils/analytics";
import { useIsolatedAttachmentFiles } from "../../context";
import { useSendByEmail } from "../../hooks/useSendByEmail";
import { EmailContent } from "./EmailContent";
import { EmailRecipients } from "./EmailRecipients";
import { emailKinds } from "./emailKinds";
import { messages } from "./messages";
import type { ClientEmail, EmailTemplate, EmailValues, ReplyToOwner } from "./types";
import { useEmailRecipients } from "./useEmailRecipients";
import type { WorkflowObject } from "./workflowObject";

type SendByEmailProps = ParamsOf<"SendByEmail"> & {
	clientEmails: readonly ClientEmail[];
	defaultEmails: readonly string[];
	replyToOptions: readonly ReplyToOwner[];
	defaultReplyTo: ReplyToOwner | undefined;
	/**
	 * Undefined while it is loading or when there is none; the subject and message then start
	 * empty.
	 */
	template: EmailTemplate | undefined;
	/** Refetches it from the service. */
	fetchTemplate: () => Promise<EmailTemplate | null | undefined>;
	isLoading: boolean;
	hasLoadingFailed: boolean;
};

/**
 * Types that aren't listed here are sent without an analytics event.
 */
const sentEvents: Partial<Record<EmailTypes, string>> = {
	[EmailTypes.JOB_FORM_SENT]: SENT_JOB_FORM,
	[EmailTypes.QUOTE_SENT]: QUOTE_SENT,
	[EmailTypes.INVOICE_SENT]: INVOICE_SENT,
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
	hasLoadingFailed,
}: SendByEmailProps) {
	const { formatMessage } = useIntl();
	// Gives the recipients' hook access to the form, which is rendered further down. It is null
	// until the form is mounted.
	const formRef = useRef<FormHandle<EmailValues>>(null);
	const { typedRecipient, typedCc, completeRecipients, getCompletedRecipients } =
		useEmailRecipients(formRef);
	// Passed on to the previews and to the attachments screen, so that both work with the same
	// record and file name.
	const workflowObject: WorkflowObject = {
		attachmentId,
		id: workflowObjectId,
		type: emailKinds[emailType].type,
		defaultFileName: formatMessage(messages.defaultFileName, { emailType }),
	};
	const isJobForm = emailType === EmailTypes.JOB_FORM_SENT;
	// The e-mail of a filled-in form has the form attached by default.
	const { files } = useIsolatedAttachmentFiles(isJobForm);
	// Gets the default owner's id separately from the replyToId that is submitted with the values.
	const { handleSubmit } = useSendByEmail(defaultReplyTo?.id);
	const waitUntilMarkedSent = useWaitUntilMarkedSent();
	// A form is shown on its visit, which only the form's own screen knows.
	const recordId = returnToId ?? (isJobForm ? undefined : workflowObjectId);
	const { bannerErrors, showLoadError, clearErrors, onSubmitError } = useMessageErrors({
		getRefusalTitle: (numErrors) => formatMessage(messages.serverValidationError, { numErrors }),
		hasLoadingFailed,
	});

	// The addresses are copied, as the loaded list is read-only and the form's isn't. Without a
	// default owner, replyToId is an empty string rather than undefined.
	const initialValues: EmailValues = {
		recipients: [...defaultEmails],
		ccEmails: [],
		replyToId: defaultReplyTo?.id ?? "",
		subject: template?.subject ?? "",
		message: template?.message ?? "",
		sendCopy: false,
		files: [],
	};

	// Clears the errors of the last attempt before a new one starts, then hands the form the
	// result of completing the recipients.
	function prepareRecipients(values: EmailValues): boolean {
		clearErrors();
		return completeRecipients(values);
	}

	// The order matters: if the check of the text rejects, nothing is sent. The completed
	// recipients are used instead of the form's values, which this function doesn't take. A device
	// file without a deviceFileId is left out, as flatMap drops the empty list: ids 7, undefined,
	// 9 become [7, 9].
	async function sendEmail({ subject, message, sendCopy, replyToId }: EmailValues): Promise<void> {
		await checkProposedText(template, fetchTemplate);
		await handleSubmit({
			attachmentId,
			clientId,
			type: emailType,
			subject,
			message,
			sendCopy,
			replyToId,
			...getCompletedRecipients(),
			attachPdf: files.attachPdf,
			emailAttachmentIds: files.deviceFiles.flatMap(({ deviceFileId }) => deviceFileId ?? []),
			noteFileIds: files.attachmentNoteFiles.map(({ encodedId }) => encodedId),
		});
		// The submit ends only after this wait, so handleSent opens the record afterwards. For an
		// invoice without returnToId the id is workflowObjectId; for a job form it is undefined.
		await waitUntilMarkedSent(recordId);
	}

	// Records the event, if the type has one, then opens the record and shows the toast. A job
	// form's event has no type attribute.
	function handleSent(): void {
		const sentEvent = sentEvents[emailType];
		if (sentEvent)
			recordEvent({
				name: sentEvent,
				customAttributes: isJobForm ? undefined : { type: "Email" },
				sendToAmplitude: true,
			});
		openSentRecord(emailType, recordId);
		showToast({
			message: formatMessage(messages.toast, { emailType }),
			bottomTabsVisible: true,
		});
	}

	// The children are passed through EmailRecipients so that it can hide them while it shows
	// suggestions.
	return (
		<Form<EmailValues>
			formRef={formRef}
			initialLoading={isLoading}
			initialValues={initialValues}
			bannerErrors={bannerErrors}
			bannerMessages={
				bannerWarning
					? [{ message: bannerWarning, messageType: FormBannerMessageType.WarningMessage }]
					: undefined
			}
			saveButtonLabel={formatMessage(messages.sendEmailButton)}
			onBeforeSubmit={prepareRecipients}
			onSubmit={sendEmail}
			onSubmitError={onSubmitError}
			onSubmitSuccess={handleSent}
		>
			<EmailRecipients
				typedRecipient={typedRecipient}
				typedCc={typedCc}
				clientEmails={clientEmails}
				replyToOptions={replyToOptions}
				defaultReplyTo={defaultReplyTo}
				onChange={clearErrors}
			>
				<EmailContent
					emailType={emailType}
					workflowObject={workflowObject}
					onError={showLoadError}
				/>
			</EmailRecipients>
		</Form>
	);
}
