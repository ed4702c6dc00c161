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
import { useSendByEmail } from "../../hooks/useSendByEmail";
import { EmailContent } from "./EmailContent";
import { EmailRecipients } from "./EmailRecipients";
import { emailKinds } from "./emailKinds";
import { messages } from "./messages";
import type { ClientEmail, EmailTemplate, ReplyToOwner } from "./types";
import type { WorkflowObject } from "./workflowObject";

type SendByEmailProps = ParamsOf<"SendByEmail"> & {
	clientEmails: readonly ClientEmail[];
	defaultEmails: readonly string[];
	replyToOptions: readonly ReplyToOwner[];
	defaultReplyTo: ReplyToOwner | undefined;
	template: EmailTemplate | undefined;
	/** Refetches it from the service. */
	fetchTemplate: () => Promise<EmailTemplate | null | undefined>;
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

/** Removes duplicates, also those of `otherAddresses`. Upper and lower case count as the same. */
function removeDuplicates(
	addresses: readonly string[],
	otherAddresses: readonly string[] = [],
): string[] {
	const knownAddresses = new Set(otherAddresses.map((address) => address.toLowerCase()));
	return addresses.filter((address) => {
		const isDuplicate = knownAddresses.has(address.toLowerCase());
		knownAddresses.add(address.toLowerCase());
		return !isDuplicate;
	});
}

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
	const formRef = useRef<FormHandle<EmailValues>>(null);
	const readAddress = (text: string) =>
		isEmailAddress(text)
			? { recipient: text }
			: { error: formatMessage(messages.invalidEmail, { searchTerm: text }) };
	const typedRecipient = useTypedRecipient(readAddress);
	const typedCc = useTypedRecipient(readAddress);
	const workflowObject: WorkflowObject = {
		attachmentId,
		id: workflowObjectId,
		type: emailKinds[emailType].type,
		defaultFileName: formatMessage(messages.defaultFileName, { emailType }),
	};
	const isJobForm = emailType === EmailTypes.JOB_FORM_SENT;
	// The e-mail of a filled-in form has the form attached by default.
	const { files } = useIsolatedAttachmentFiles(isJobForm);
	const { handleSubmit } = useSendByEmail(defaultReplyTo?.id);
	const waitUntilMarkedSent = useWaitUntilMarkedSent();
	// A form is shown on its visit, which only the form's own screen knows.
	const recordId = returnToId ?? (isJobForm ? undefined : workflowObjectId);
	const { bannerErrors, setBannerErrors, onSubmitError } = useMessageErrors((numErrors) =>
		formatMessage(messages.serverValidationError, { numErrors }),
	);
	const hasSendErrors = bannerErrors.networkError || bannerErrors.bannerError;
	const loadErrors = { bannerError: { title: formatMessage(commonMessages.defaultError) } };

	const initialValues: EmailValues = {
		recipients: [...defaultEmails],
		ccEmails: [],
		replyToId: defaultReplyTo?.id ?? "",
		subject: template?.subject ?? "",
		message: template?.message ?? "",
		sendCopy: false,
		files: [],
	};

	/** Adds the addresses that are still being typed. Returns whether the e-mail can be sent. */
	function completeRecipients(values: EmailValues): boolean {
		setBannerErrors({});
		const allRecipients = typedRecipient.addTypedTo(values.recipients);
		const allCcEmails = typedCc.addTypedTo(values.ccEmails);
		// Undefined if a typed address isn't valid, which its field then shows.
		const recipients = allRecipients && removeDuplicates(allRecipients);
		const ccEmails = allCcEmails && removeDuplicates(allCcEmails, recipients);
		if (recipients) formRef.current?.setValue("recipients", recipients, { shouldDirty: true });
		if (ccEmails) formRef.current?.setValue("ccEmails", ccEmails, { shouldDirty: true });
		if (recipients?.length === 0)
			typedRecipient.setError(formatMessage(messages.recipientRequired));
		return Boolean(recipients?.length && ccEmails);
	}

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
			recipients: formRef.current?.getValues("recipients") ?? [],
			ccEmails: formRef.current?.getValues("ccEmails"),
			attachPdf: files.attachPdf,
			emailAttachmentIds: files.deviceFiles.flatMap(({ deviceFileId }) => deviceFileId ?? []),
			noteFileIds: files.attachmentNoteFiles.map(({ encodedId }) => encodedId),
		});
		await waitUntilMarkedSent(recordId);
	}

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

	return (
		<Form<EmailValues>
			formRef={formRef}
			initialLoading={isLoading}
			initialValues={initialValues}
			bannerErrors={hasFailed && !hasSendErrors ? loadErrors : bannerErrors}
			bannerMessages={
				bannerWarning
					? [{ message: bannerWarning, messageType: FormBannerMessageType.WarningMessage }]
					: undefined
			}
			saveButtonLabel={formatMessage(messages.sendEmailButton)}
			onBeforeSubmit={completeRecipients}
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
				onChange={() => setBannerErrors({})}
			>
				<EmailContent
					emailType={emailType}
					workflowObject={workflowObject}
					onError={() => setBannerErrors(loadErrors)}
				/>
			</EmailRecipients>
		</Form>
	);
}
