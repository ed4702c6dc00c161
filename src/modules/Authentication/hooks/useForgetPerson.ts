import { useApolloClient } from "@apollo/client/react";
import { useCallback, useContext } from "react";
import type { DisconnectableApolloClient } from "@/graphql/clients/createGraphQLClient";
import { ApolloClientContext } from "@/graphql/offline/ApolloClientProvider";
import { briskoNative } from "@/platform/briskoNative";
import { geofences } from "@/platform/geofences";
import { identity } from "@/platform/identity";
import { screenSharing } from "@/platform/screenSharing";
import { useAccountContext } from "@/providers/Account";
import { FlagExperimentContext } from "@/providers/FlagExperiment";
import { SessionContext } from "@/providers/Session";
import { useUserContext } from "@/providers/User";
import { recordErrorLog } from "@/utils/logging";
import { PushNotification } from "@/utils/notifications";
import { forgetRole } from "@/utils/permissions";
import { supportChat } from "@/utils/supportChat";
import { clearTokens } from "../tokens";

type Step = () => unknown;

/** Runs every step, whatever the others do, and resolves when all have ended. Never rejects. */
export const runAll = async (steps: Step[]): Promise<void> => {
	const report = (error: unknown) =>
		recordErrorLog(`Unable to clear items on logout: ${(error as Error)?.message ?? error}`);
	await Promise.all(steps.map(async (step) => step()).map((done) => done.catch(report)));
};

interface ForgetOptions {
	/** Those of the next sign-in have taken the place of his. */
	keepsTokens?: boolean;
}

/**
 * Takes back everything that a sign-in sets. A logout does it, and a sign-in that fails half-way: the
 * next person must find nothing of this one.
 *
 * `essential` ends when the tokens and all copies are gone, which the next sign-in has to wait for; `rest` when
 * everything has.
 */
export function useForgetPerson() {
	const { session, clearSession } = useContext(SessionContext);
	const { clearUser } = useUserContext();
	const { clearAccount } = useAccountContext();
	const { clearFlagsAndExperiments } = useContext(FlagExperimentContext);
	const { retryableClient } = useContext(ApolloClientContext);
	const client = useApolloClient() as DisconnectableApolloClient | undefined;

	return useCallback(
		({ keepsTokens = false }: ForgetOptions = {}) => {
			const essential = runAll([
				clearSession,
				clearUser,
				clearAccount,
				clearFlagsAndExperiments,
				forgetRole,
				() => client?.clearStore(),
				() => (keepsTokens ? undefined : clearTokens()),
			]);
			const rest = runAll([
				() => PushNotification.unsubscribeSessionUserFromNotifications(session),
				() => retryableClient?.clearStore(),
				() => client?.disconnectWebSocket(),
				() => identity.clear(),
				// Nor would the phone stop by itself to look where the next person is.
				() => geofences.stop(),
				() => supportChat.signOut(),
				// Else an agent would go on watching, now the next person.
				() => screenSharing.stop(),
				() => briskoNative.logout(),
			]);
			return { essential, rest };
		},
		[
			session,
			clearSession,
			clearUser,
			clearAccount,
			clearFlagsAndExperiments,
			retryableClient,
			client,
		],
	);
}
