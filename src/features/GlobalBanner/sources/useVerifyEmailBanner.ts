import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback, useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { useAuthenticationState } from "@/modules/Authentication/state";
import { useGlobalBannerActions } from "@/providers/GlobalBanner";
import { useUserContext } from "@/providers/User";
import { messages } from "../messages";
import type {
	SendConfirmationEmailDocument,
	SendConfirmationEmailMutationVariables,
} from "./useVerifyEmailBanner.generated";

const VERIFY_EMAIL_BANNER_ID = "verifyEmailBanner";

export const SEND_CONFIRMATION_EMAIL_MUTATION: SendConfirmationEmailDocument = gql`
	mutation SendConfirmationEmail($id: EncodedId!) {
		sendConfirmationEmail(id: $id) {
			user {
				id
				email {
					confirmation {
						isConfirmed
						emailConfirmationSentAt
					}
				}
			}
			userErrors {
				message
				path
			}
		}
	}
`;

export function useSendConfirmationEmailMutation() {
	const [send, { loading }] = useMutation(SEND_CONFIRMATION_EMAIL_MUTATION);
	const sendConfirmationEmail = useCallback(
		async (variables: SendConfirmationEmailMutationVariables) => (await send({ variables })).data,
		[send],
	);
	return { sendConfirmationEmail, loading };
}

/** Asks the user to confirm the e-mail address, as long as the service reports it as unconfirmed. */
export function useVerifyEmailBanner(): void {
	const { formatMessage } = useIntl();
	const { addBannerData, removeBannerData } = useGlobalBannerActions();
	const { sendConfirmationEmail } = useSendConfirmationEmailMutation();
	const { id, emailConfirmation } = useUserContext().user;
	// Hidden during sign-up, where the banner would push the form down.
	const { isAuthenticated } = useAuthenticationState();
	const isUnconfirmed = isAuthenticated && emailConfirmation?.isConfirmed === false;
	const wasSentBefore = Boolean(emailConfirmation?.emailConfirmationSentAt);
	/** Whether the last e-mail was sent, and for which user: the next user must not read "sent". */
	const [sending, setSending] = useState<{ userId: string; isSent: boolean }>();
	const isSent = sending && sending.userId === id ? sending.isSent : undefined;

	const send = useCallback(async () => {
		if (!id) return;
		try {
			const answer = await sendConfirmationEmail({ id });
			setSending({ userId: id, isSent: !answer?.sendConfirmationEmail?.userErrors?.length });
		} catch {
			// Without an answer the user may press again.
		}
	}, [id, sendConfirmationEmail]);

	useEffect(() => {
		if (!isUnconfirmed) return removeBannerData(VERIFY_EMAIL_BANNER_ID);
		const [text, summary] = (
			{
				undefined: [messages.mainVerifyBannerMessage, messages.verifySummary],
				true: [messages.verificationEmailSent, messages.sentSummary],
				false: [messages.errorSendingVerificationEmail, messages.notSentSummary],
			} as const
		)[String(isSent) as "undefined" | "true" | "false"];
		const isFirst = isSent === undefined && !wasSentBefore;
		addBannerData({
			id: VERIFY_EMAIL_BANNER_ID,
			severity: isSent === false ? "error" : "notice",
			category: "systemAlert",
			content: formatMessage(text),
			summary: formatMessage(summary),
			dismissable: false,
			action: {
				label: formatMessage(
					isFirst ? messages.verifyEmailButtonLabel : messages.resendEmailButtonLabel,
				),
				onPress: send,
			},
		});
	}, [isUnconfirmed, wasSentBefore, isSent, send, formatMessage, addBannerData, removeBannerData]);
}
