import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useUserContext } from "@/providers/User";
import type { VerifyEmailConfirmationTokenDocument } from "./useVerifyConfrimationEmailTokenMutation.generated";

export const VERIFY_CONFIRMATION_EMAIL_TOKEN_MUTATION: VerifyEmailConfirmationTokenDocument = gql`
	mutation VerifyEmailConfirmationToken($input: VerifyEmailConfirmationTokenInput!) {
		verifyEmailConfirmationToken(input: $input) {
			success
			userErrors {
				message
				path
			}
		}
	}
`;

/** Sends the link's token. Once it is accepted, refetches the user, which removes the banner. */
export function useVerifyConfrimationEmailTokenMutation() {
	const { fetchUser } = useUserContext();
	const [verify, { loading }] = useMutation(VERIFY_CONFIRMATION_EMAIL_TOKEN_MUTATION);
	async function verifyConfirmationEmailToken(token: string) {
		const result = await verify({ variables: { input: { token } } });
		if (result.data?.verifyEmailConfirmationToken?.success)
			fetchUser("network-only").catch(() => undefined);
		return result;
	}
	return { verifyConfirmationEmailToken, loading };
}
