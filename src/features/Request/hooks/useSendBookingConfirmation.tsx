import type { ApolloCache } from "@apollo/client";
import { type ReactNode, useContext, useRef } from "react";
import { useIntl } from "react-intl";
import { SendOptionsModal } from "@/components/SendOptionsModal";
import { AssessmentActionsFragment } from "@/graphql/documents";
import { EmailTypes, SmsMessageTemplate } from "@/graphql/enums";
import { useFormattedDateText } from "@/hooks/useAccountFormats";
import { open, SEND_BY_EMAIL_ROUTE, SEND_BY_SMS_ROUTE } from "@/navigation/routes";
import { NavigationDataContext } from "@/providers/NavigationData";
import type { BottomSheetHandle } from "@/tessaline";
import { confirmationMessages as messages } from "./messages";
import { useRequestPermissions } from "./useRequestPermissions";
import type { RequestRecord } from "./useRequestQuery";

interface SendAnswer {
	data?: { data?: { userErrors?: readonly unknown[] } | null } | null;
}

/** Shows at once that a confirmation was sent, until the request is refetched. */
const markSent = (assessmentId: string) => (cache: ApolloCache, answer: SendAnswer) => {
	if (!answer.data?.data || answer.data.data.userErrors?.length) return;
	cache.updateFragment(
		{
			id: `Assessment:${assessmentId}`,
			fragment: AssessmentActionsFragment,
			fragmentName: "AssessmentActions",
		},
		(assessment) =>
			assessment && {
				...(assessment as object),
				bookingConfirmation: {
					__typename: "CommunicationRecord",
					id: `assessment:${assessmentId}:bookingConfirmation:optimistic`,
					createdAt: new Date().toISOString(),
				},
			},
	);
};

/** Opens the message that tells a client when the assessment is. */
export function useSendBookingConfirmation(request: RequestRecord): {
	sendBookingConfirmation: () => void;
	/** Asks for e-mail or text, if both are possible. */
	bottomSheet: ReactNode;
} {
	const { formatMessage, locale } = useIntl();
	const formatDate = useFormattedDateText();
	const { sendSms } = useRequestPermissions();
	const { setNavigationData } = useContext(NavigationDataContext);
	const sheet = useRef<BottomSheetHandle>(null);
	const { assessment, client, property } = request;
	const sentAt = assessment?.bookingConfirmation?.createdAt;

	const prepare = (assessmentId: string) => {
		setNavigationData("comms.send.update", markSent(assessmentId));
		return {
			attachmentId: assessmentId,
			clientId: client.id,
			propertyIds: property ? [property.id] : undefined,
			bannerWarning: sentAt
				? formatMessage(messages.assessmentConfirmationAlreadySentWarning, {
						sentAt: formatDate(sentAt, "accountFormat", locale),
					})
				: undefined,
		};
	};
	const sendByEmail = () =>
		assessment &&
		open(SEND_BY_EMAIL_ROUTE, {
			...prepare(assessment.id),
			emailType: EmailTypes.ASSESSMENT_BOOKED,
			workflowObjectId: request.id,
		});
	const sendBySms = () =>
		assessment &&
		open(SEND_BY_SMS_ROUTE, {
			...prepare(assessment.id),
			messageType: SmsMessageTemplate.ASSESSMENT_BOOKED,
			returnToId: request.id,
		});
	const canText = sendSms && client.phones.some(({ smsAllowed }) => smsAllowed);
	return {
		sendBookingConfirmation: () => (canText ? sheet.current?.open() : sendByEmail()),
		bottomSheet: (
			<SendOptionsModal sendOptionsRef={sheet} onPressSms={sendBySms} onPressEmail={sendByEmail} />
		),
	};
}
