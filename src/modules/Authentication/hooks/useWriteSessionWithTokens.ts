import { useContext } from "react";
import { briskoNative } from "@/platform/briskoNative";
import { useAccountContext } from "@/providers/Account";
import { useRefetchFlagsAndExperiments } from "@/providers/FlagExperiment";
import { type Session, SessionContext } from "@/providers/Session";
import { useSetupWizardContext } from "@/providers/SetupWizard";
import { useUserContext } from "@/providers/User";
import { duringSignInChange } from "@/utils/authEvents";
import { decodedId } from "@/utils/encodedId";
import { recordError } from "@/utils/logging";
import { PushNotification } from "@/utils/notifications";
import type { Account, User } from "@/utils/permissions";
import { clearPOSSignupDeadline } from "@/utils/posSignupDeadline";
import { supportChat } from "@/utils/supportChat";
import { markSessionAuthMethodUsingAccessToken } from "../state/markSessionAuthMethod";
import { type AccessToken, type RefreshToken, setAuthenticationTokens } from "../tokens";
import { buildNativeSession } from "./buildNativeSession";
import { fetchIntercomHash } from "./fetchIntercomHash";
import { useForgetPerson } from "./useForgetPerson";

interface Found {
	user: User;
	account: Account;
	userHash: string;
	setupWizardCompleted: boolean;
}

const numberIn = (encoded: string | undefined) => (encoded ? String(decodedId(encoded)) : "");

const buildSession = ({ user, account, userHash, setupWizardCompleted }: Found): Session => ({
	accountId: numberIn(user.accountId),
	userId: numberIn(user.id),
	userUUID: user.uuid ?? "",
	admin: user.admin,
	userHash,
	canViewFlattenedNav: account.inVelm,
	setupWizardCompleted,
});

/**
 * Turns the two tokens of any kind of sign-in into a session that the whole app reads. Resolves with
 * nothing when the account can't be had, and rejects when anything else is missing; in both cases nothing
 * of the person is left.
 */
export function useWriteSessionWithTokens() {
	const { writeSession } = useContext(SessionContext);
	const { fetchUser } = useUserContext();
	const { fetchAccount } = useAccountContext();
	const { fetchSetupWizard } = useSetupWizardContext();
	const refetchFlags = useRefetchFlagsAndExperiments();
	const forgetPerson = useForgetPerson();

	const write = async (
		refreshToken: RefreshToken,
		accessToken: AccessToken,
		done: string[],
	): Promise<Session | undefined> => {
		await setAuthenticationTokens(refreshToken, accessToken);
		done.push("setAuthenticationTokens");
		const user = await fetchUser("network-only");
		done.push("fetchUser");

		const flags = refetchFlags();
		// Whoever waits for it below hears of its failure.
		flags.catch(() => undefined);
		const [account, userHash, wizard] = await Promise.all([
			fetchAccount("network-only"),
			fetchIntercomHash().catch(() => ""),
			user.accountOwner ? fetchSetupWizard() : undefined,
		]);
		done.push("fetchAccount, fetchIntercomHash, fetchSetupWizard");
		if (!account) return undefined;
		const setupWizardCompleted = wizard?.account.setupWizard?.completed ?? true;
		const session = buildSession({ user, account, userHash, setupWizardCompleted });
		done.push("built session");

		// Nobody's sign-in waits for these two. The phone answers only once it has reached the push service.
		supportChat.signIn(session).catch(recordError);
		PushNotification.subscribeSessionUserForNotifications(session).catch(recordError);
		done.push("managePushNotifications");
		briskoNative.session(buildNativeSession(session, user, account));
		writeSession(session);
		done.push("writeNativeSession");
		markSessionAuthMethodUsingAccessToken(accessToken);
		await flags;
		done.push("refetchFlagsAndExperiments");
		clearPOSSignupDeadline();
		return session;
	};

	return (
		refreshToken: RefreshToken,
		accessToken: AccessToken,
		options?: Parameters<typeof forgetPerson>[0],
	): Promise<Session | undefined> =>
		duringSignInChange(async () => {
			const done: string[] = [];
			try {
				const session = await write(refreshToken, accessToken, done);
				if (!session) await forgetPerson(options).essential;
				return session;
			} catch (error) {
				recordError(
					new Error(
						`${(error as Error).message}\nError writing session with tokens. User was only able to: ${done.join(", ")}`,
					),
				);
				await forgetPerson(options).essential;
				throw new Error("Account or User fetch failed");
			}
		});
}
