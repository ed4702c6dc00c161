import { type PropsWithChildren, useState } from "react";
import { useIntl } from "react-intl";
import { getErrorMessage, Loading } from "@/components/LoadAndError";
import { isOutage } from "@/graphql/recovery";
import { commonMessages } from "@/intl";
import { useLogout } from "@/modules/Authentication/logout";
import { useAccountContext } from "@/providers/Account";
import { useUserContext } from "@/providers/User";
import { EmptyState } from "@/tessaline";
import { messages } from "./messages";

/**
 * Holds the screens back while nobody knows what the signed-in person may do: after an update the phone may have
 * no copy of it, and without rights there would be neither his day nor a way to clock out.
 */
export function UntilPersonIsKnown({ children }: PropsWithChildren) {
	const { user, error: userError, refetchUser } = useUserContext();
	const { account, error: accountError, hasAnswered, refetchAccount } = useAccountContext();
	const { formatMessage } = useIntl();
	const logout = useLogout();
	const [isAsking, setIsAsking] = useState(false);
	const isUserAwaited = !user.id && (!userError || isOutage(userError));
	const isAccountAwaited = !account.createdAt && !hasAnswered;
	if (!isUserAwaited && !isAccountAwaited) return children;

	const error = (isUserAwaited && userError) || (isAccountAwaited && accountError?.cause);
	const askAgain = async () => {
		setIsAsking(true);
		await Promise.all([refetchUser(), refetchAccount()]);
		setIsAsking(false);
	};
	if (isAsking || !error) return <Loading />;
	return (
		<EmptyState
			icon="alert"
			description={getErrorMessage(error as Error, formatMessage)}
			primaryAction={{ label: formatMessage(commonMessages.tryAgain), onPress: askAgain }}
			// What he has made on this phone waits there for him.
			secondaryAction={{ label: formatMessage(messages.logout), onPress: () => void logout() }}
		/>
	);
}
