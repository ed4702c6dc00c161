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
	const [sendEmail, { loading }] = useMutation(SEND_CONFIRMATION_EMAIL_MUTATION);
	const sendConfirmationEmail = useCallback(
		async (variables: SendConfirmationEmailMutationVariables) =>
			(await sendEmail({ variables })).data,
		[sendEmail],
	);
	return { sendConfirmationEmail, loading };
}

const bannerTexts = {
	notSent: { content: messages.mainVerifyBannerMessage, summary: messages.verifySummary },
	sent: { content: messages.verificationEmailSent, summary: messages.sentSummary },
	failed: { content: messages.errorSendingVerificationEmail, summary: messages.notSentSummary },
};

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
	/** The last request in this session. It belongs to one user: the next one must not read "Email sent". */
	const [lastRequest, setLastRequest] = useState<{ userId: string; result: "sent" | "failed" }>();
	const emailState = lastRequest && lastRequest.userId === id ? lastRequest.result : "notSent";

	const requestEmail = useCallback(async () => {
		if (!id) return;
		try {
			const response = await sendConfirmationEmail({ id });
			const isRefused = Boolean(response?.sendConfirmationEmail?.userErrors?.length);
			setLastRequest({ userId: id, result: isRefused ? "failed" : "sent" });
		} catch {
			// Without a response, the banner stays as it is, and the user can press again.
		}
	}, [id, sendConfirmationEmail]);

	useEffect(() => {
		if (!isUnconfirmed) {
			removeBannerData(VERIFY_EMAIL_BANNER_ID);
			return;
		}
		const { content, summary } = bannerTexts[emailState];
		const isFirstEmail = emailState === "notSent" && !wasSentBefore;
		addBannerData({
			id: VERIFY_EMAIL_BANNER_ID,
			severity: emailState === "failed" ? "error" : "notice",
			category: "systemAlert",
			content: formatMessage(content),
			summary: formatMessage(summary),
			dismissable: false,
			action: {
				label: formatMessage(
					isFirstEmail ? messages.verifyEmailButtonLabel : messages.resendEmailButtonLabel,
				),
				onPress: requestEmail,
			},
		});
	}, [
		isUnconfirmed,
		wasSentBefore,
		emailState,
		requestEmail,
		formatMessage,
		addBannerData,
		removeBannerData,
	]);
}
