import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { FeatureHighlightEmail } from "@/graphql/enums";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import type { SendFeatureHighlightEmailDocument } from "./useTryDesktopEmail.generated";

export const SEND_FEATURE_HIGHLIGHT_EMAIL: SendFeatureHighlightEmailDocument = gql`
	mutation SendFeatureHighlightEmail($input: FeatureHighlightEmailInput!) {
		data: sendFeatureHighlightEmail(input: $input) {
			userErrors {
				message
				path
			}
		}
	}
`;

/** E-mails the signed-in user a link to the desktop version. */
export function useTryDesktopEmail() {
	const [send] = useMutation(SEND_FEATURE_HIGHLIGHT_EMAIL);
	const sendTryDesktopEmail = useCallback(
		() =>
			apolloFormSubmitPromise(() =>
				send({ variables: { input: { emailType: FeatureHighlightEmail.DESKTOP } } }),
			),
		[send],
	);
	return { sendTryDesktopEmail };
}
