import { useState } from "react";
import { useIntl } from "react-intl";
import type { AcceptedVia } from "@/graphql/enums";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { commonMessages } from "@/intl";
import { useCreateAccount } from "@/modules/NewAccount";
import { type FormBannerErrors, type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import type { Profile } from "./JoinTeam";
import { messages } from "./messages";
import { useJoinTeam } from "./useJoinTeam";

interface Invitation {
	invitationCode?: string;
	acceptedVia?: AcceptedVia;
	email?: string | null;
	/** Called if the service refuses the input, or no longer knows the invitation. */
	onRefusal: () => void;
}

/** Accepts an invitation and signs the user in; a failure shows in the form's banner. */
export function useAcceptInvitation({
	invitationCode = "",
	acceptedVia,
	email,
	onRefusal,
}: Invitation) {
	const { formatMessage } = useIntl();
	const createAccountOnce = useCreateAccount();
	const { acceptInvitation } = useJoinTeam();
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>();

	const [accept, isAccepting] = useOneAtATime(({ name, password }: Profile) => {
		setBannerErrors(undefined);
		return createAccountOnce({
			login: email ?? "",
			password,
			sendRequest: async () => {
				await acceptInvitation({ invitationCode, acceptedVia, name, password });
				// The response has no session: `createAccountOnce` then signs in with the new password.
				return undefined;
			},
		});
	});

	const handleError = (error: Partial<FormSubmitError> | undefined) => {
		const isRefusal = error?.errorType === FormSubmitErrorType.UserError;
		const userErrors = isRefusal && "userErrors" in error ? error.userErrors : undefined;
		const reasons = userErrors
			? Object.values(userErrors)
			: [formatMessage(commonMessages.defaultError)];
		setBannerErrors({
			bannerError: { title: formatMessage(messages.serverValidationError), messages: reasons },
		});
		if (isRefusal) onRefusal();
	};

	return { accept, isAccepting, handleError, bannerErrors };
}
