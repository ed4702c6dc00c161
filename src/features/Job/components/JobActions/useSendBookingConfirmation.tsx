import { type ReactNode, useRef } from "react";
import { useIntl } from "react-intl";
import { SendOptionsModal } from "@/components/SendOptionsModal";
import { EmailTypes, SmsMessageTemplate } from "@/graphql/enums";
import { useFormattedDateText } from "@/hooks/useAccountFormats";
import { open, SEND_BY_EMAIL_ROUTE, SEND_BY_SMS_ROUTE } from "@/navigation/routes";
import type { BottomSheetHandle } from "@/tessaline";
import { type Job, useJobPermissions } from "../../hooks";
import { messages } from "./messages";

interface SendBookingConfirmation {
	sendBookingConfirmation: () => void;
	/** Asks whether to send an e-mail or a text, if both are possible. */
	bottomSheet: ReactNode;
}

/** Opens a message that tells the client when the crew arrives. */
export function useSendBookingConfirmation(job: Job): SendBookingConfirmation {
	const { formatMessage, locale } = useIntl();
	const formatDate = useFormattedDateText();
	const { canSendSms } = useJobPermissions();
	const sendOptionsRef = useRef<BottomSheetHandle>(null);
	const { bookingConfirmationSentAt: sentAt, client, property } = job;

	const messageParams = {
		attachmentId: job.id,
		clientId: client.id,
		propertyIds: property ? [property.id] : undefined,
		bannerWarning: sentAt
			? formatMessage(messages.jobConfirmationAlreadySentWarning, {
					sentAt: formatDate(sentAt, "accountFormat", locale),
				})
			: undefined,
	};
	const sendByEmail = () =>
		open(SEND_BY_EMAIL_ROUTE, {
			...messageParams,
			emailType: EmailTypes.JOB_BOOKING_CONFIRMATION,
			workflowObjectId: job.id,
		});
	const sendBySms = () =>
		open(SEND_BY_SMS_ROUTE, {
			...messageParams,
			messageType: SmsMessageTemplate.JOB_BOOKING_CONFIRMATION,
		});

	const canSendToClientBySms = canSendSms && client.phones.some(({ smsAllowed }) => smsAllowed);
	return {
		sendBookingConfirmation: () =>
			canSendToClientBySms ? sendOptionsRef.current?.open() : sendByEmail(),
		bottomSheet: (
			<SendOptionsModal
				sendOptionsRef={sendOptionsRef}
				onPressSms={sendBySms}
				onPressEmail={sendByEmail}
			/>
		),
	};
}
