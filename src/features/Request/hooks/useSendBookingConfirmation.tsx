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

interface SendResult {
	data?: { data?: { userErrors?: readonly unknown[] } | null } | null;
}

/** Shows at once that a confirmation was sent, until the request is refetched. */
function markAsSent(cache: ApolloCache, result: SendResult, assessmentId: string): void {
	const payload = result.data?.data;
	if (!payload || payload.userErrors?.length) return;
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
}

/** Opens a message to the client with the time of the assessment. */
export function useSendBookingConfirmation(request: RequestRecord): {
	sendBookingConfirmation: () => void;
	/** Asks for e-mail or text, if both are possible. */
	bottomSheet: ReactNode;
} {
	const { formatMessage, locale } = useIntl();
	const formatDate = useFormattedDateText();
	const { sendSms } = useRequestPermissions();
	const { setNavigationData } = useContext(NavigationDataContext);
	const sheetRef = useRef<BottomSheetHandle>(null);
	const { assessment, client, property } = request;
	const sentAt = assessment?.bookingConfirmation?.createdAt;

	function getAlreadySentWarning(): string | undefined {
		if (!sentAt) return undefined;
		return formatMessage(messages.assessmentConfirmationAlreadySentWarning, {
			sentAt: formatDate(sentAt, "accountFormat", locale),
		});
	}

	const getMessageParams = (assessmentId: string) => ({
		attachmentId: assessmentId,
		clientId: client.id,
		propertyIds: property ? [property.id] : undefined,
		bannerWarning: getAlreadySentWarning(),
	});

	/** Lets the screen for sending update the cached assessment. */
	const registerCacheUpdate = (assessmentId: string) =>
		setNavigationData("comms.send.update", (cache: ApolloCache, result: SendResult) =>
			markAsSent(cache, result, assessmentId),
		);

	function sendByEmail() {
		if (!assessment) return;
		registerCacheUpdate(assessment.id);
		open(SEND_BY_EMAIL_ROUTE, {
			...getMessageParams(assessment.id),
			emailType: EmailTypes.ASSESSMENT_BOOKED,
			workflowObjectId: request.id,
		});
	}

	function sendBySms() {
		if (!assessment) return;
		registerCacheUpdate(assessment.id);
		open(SEND_BY_SMS_ROUTE, {
			...getMessageParams(assessment.id),
			messageType: SmsMessageTemplate.ASSESSMENT_BOOKED,
			returnToId: request.id,
		});
	}

	function sendBookingConfirmation() {
		const canSendSms = sendSms && client.phones.some(({ smsAllowed }) => smsAllowed);
		if (canSendSms) sheetRef.current?.open();
		else sendByEmail();
	}

	return {
		sendBookingConfirmation,
		bottomSheet: (
			<SendOptionsModal
				sendOptionsRef={sheetRef}
				onPressSms={sendBySms}
				onPressEmail={sendByEmail}
			/>
		),
	};
}
