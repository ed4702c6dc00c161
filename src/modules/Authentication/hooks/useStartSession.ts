import { useApolloClient } from "@apollo/client/react";
import { useContext } from "react";
import { briskoNative } from "@/platform/briskoNative";
import { useAccountContext } from "@/providers/Account";
import { useRefetchFlagsAndExperiments } from "@/providers/FlagExperiment";
import { type Session, SessionContext } from "@/providers/Session";
import { useSetupWizardContext } from "@/providers/SetupWizard";
import { useUserContext } from "@/providers/User";
import { decodedId } from "@/utils/encodedId";
import { recordError } from "@/utils/logging";
import { PushNotification } from "@/utils/notifications";
import { clearPOSSignupDeadline } from "@/utils/posSignupDeadline";
import { supportChat } from "@/utils/supportChat";
import { markSessionAuthMethodUsingAccessToken } from "../state/markSessionAuthMethod";
import { buildNativeSession } from "./buildNativeSession";
import type { SessionData } from "./fetchSessionData";

const plainId = (encoded: string | undefined) => (encoded ? String(decodedId(encoded)) : "");

/** Returns a function that starts a session with the fetched data. Its tokens must be active by then. */
export function useStartSession() {
	const client = useApolloClient();
	const { writeSession } = useContext(SessionContext);
	const { fetchUser } = useUserContext();
	const { fetchAccount } = useAccountContext();
	const { keepSavedAccount } = useSetupWizardContext();
	const refetchFlags = useRefetchFlagsAndExperiments();

	return async ({ accessToken, userHash, wizard, queryResults }: SessionData): Promise<Session> => {
		for (const queryResult of queryResults) client.writeQuery(queryResult as never);
		// They were fetched just before, with this user's token, and are in the cache now.
		const [user, account] = await Promise.all([
			fetchUser("cache-first"),
			fetchAccount("cache-first"),
			refetchFlags("cache-first"),
		]);
		if (!account) throw new Error("The account is incomplete");
		if (wizard) keepSavedAccount(wizard);
		const session: Session = {
			accountId: plainId(user.accountId),
			userId: plainId(user.id),
			userUUID: user.uuid ?? "",
			admin: user.admin,
			userHash,
			canViewFlattenedNav: account.inVelm,
			setupWizardCompleted: wizard?.setupWizard?.completed ?? true,
		};
		writeSession(session);
		briskoNative.session(buildNativeSession(session, user, account));
		// The sign-in doesn't wait for these two, since the phone answers only after it has reached the push service.
		supportChat.signIn(session).catch(recordError);
		PushNotification.subscribeSessionUserForNotifications(session).catch(recordError);
		markSessionAuthMethodUsingAccessToken(accessToken);
		clearPOSSignupDeadline();
		return session;
	};
}
