import { type PropsWithChildren, useState } from "react";
import { useIntl } from "react-intl";
import { getErrorMessage, Loading } from "@/components/LoadAndError";
import { isTemporaryFailure } from "@/graphql/recovery";
import { commonMessages } from "@/intl";
import { useLogout } from "@/modules/Authentication/logout";
import { useAccountContext } from "@/providers/Account";
import { useUserContext } from "@/providers/User";
import { EmptyState } from "@/tessaline";
import { messages } from "./messages";

/**
 * Shows the screens only once the user's rights are known. After an update of the app there may be no cached copy, and
 * without rights the user would have neither a schedule nor a way to clock out.
 */
export function WaitForRights({ children }: PropsWithChildren) {
	const { user, error: userError, refetchUser } = useUserContext();
	const { account, error: accountError, hasServiceResponded, refetchAccount } = useAccountContext();
	const { formatMessage } = useIntl();
	const logout = useLogout();
	const [isRetrying, setIsRetrying] = useState(false);
	const isUserMissing = !user.id && (!userError || isTemporaryFailure(userError));
	const isAccountMissing = !account.createdAt && !hasServiceResponded;
	if (!isUserMissing && !isAccountMissing) return children;

	const accountFailure = isAccountMissing ? accountError?.cause : undefined;
	const error = (isUserMissing ? userError : undefined) ?? accountFailure;
	const retry = async () => {
		setIsRetrying(true);
		await Promise.all([refetchUser(), refetchAccount()]);
		setIsRetrying(false);
	};
	if (isRetrying || !error) return <Loading />;
	return (
		<EmptyState
			icon="alert"
			description={getErrorMessage(error as Error, formatMessage)}
			primaryAction={{ label: formatMessage(commonMessages.tryAgain), onPress: retry }}
			// Unsent work stays on this phone for its user.
			secondaryAction={{ label: formatMessage(messages.logout), onPress: () => void logout() }}
		/>
	);
}
