import { useQuery } from "@apollo/client/react";
import { GET_EMAIL_TEMPLATE, useSendByEmail } from "@/features/EmailCommunication/forScreens";
import { useSendBySms, useSmsTemplate } from "@/features/SmsCommunication/forScreens";
import { EmailTypes, SmsMessageTemplate } from "@/graphql/enums";

interface Sale {
	invoiceId: string;
	clientId: string;
}

/** Sends the sale's invoice to all e-mail addresses at once. Its text is refetched on each mount. */
export function usePOSEmailReceipt({
	invoiceId,
	clientId,
	emails,
}: Sale & { emails: readonly { address: string }[] }) {
	const type = EmailTypes.INVOICE_SENT;
	const recipients = emails.map(({ address }) => address).filter((address) => address.trim());
	const { data, loading } = useQuery(GET_EMAIL_TEMPLATE, {
		variables: { attachmentId: invoiceId, messageType: type },
		fetchPolicy: "network-only",
		skip: recipients.length === 0,
	});
	const { handleSubmit } = useSendByEmail(undefined);
	const { message, subject } = data?.commsEmailTemplates ?? {};
	const sendEmail = async () => {
		if (recipients.length === 0 || !message || !subject) throw new Error("Invalid email data");
		return handleSubmit({
			type,
			clientId,
			attachmentId: invoiceId,
			attachPdf: true,
			recipients,
			ccEmails: [],
			noteFileIds: [],
			sendCopy: false,
			message,
			subject,
		});
	};
	return { canSendEmail: recipients.length > 0, loading, sendEmail, recipients };
}

/** Sends the receipt as a text message, to every number that accepts them. */
export function usePOSSmsReceipt({
	invoiceId,
	clientId,
	phones,
}: Sale & { phones: readonly { number: string; smsAllowed: boolean }[] }) {
	const receipt = { attachmentId: invoiceId, messageType: SmsMessageTemplate.INVOICE_SENT };
	const recipients = phones
		.filter(({ number, smsAllowed }) => smsAllowed && number.trim())
		.map(({ number }) => number);
	const { data, loading } = useSmsTemplate({ ...receipt, skip: recipients.length === 0 });
	const { handleSubmit } = useSendBySms({ ...receipt, clientId });
	const message = data?.commsSmsTemplates?.message;
	const sendSms = async () => {
		if (recipients.length === 0 || !message) throw new Error("Invalid sms data");
		return handleSubmit(message, recipients);
	};
	return { canSendSms: recipients.length > 0, loading, sendSms, recipients };
}
