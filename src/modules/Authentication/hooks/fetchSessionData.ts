import type { ApolloClient, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { ACCOUNT_QUERY, LABS_QUERY } from "@/providers/Account";
import { FLAG_EXPERIMENT_QUERY, flagVariables } from "@/providers/FlagExperiment";
import { SETUP_WIZARD_STATE_QUERY } from "@/providers/SetupWizard";
import { USER_QUERY_GQL } from "@/providers/User";
import { withTimeout } from "@/utils/withTimeout";
import type { AccessToken } from "../tokens";
import { fetchIntercomHash } from "./fetchIntercomHash";

/** `labs` are feature switches that the app can do without. */
const LABS_TIMEOUT_MS = 5000;
const NO_LABS = { briskoLabs: { __typename: "BriskoLabConnection", nodes: [] } };

/** Runs queries with the token of a user who isn't signed in on this phone yet. */
const createQueryWithToken =
	(client: ApolloClient, accessToken: AccessToken) =>
	async <Data, Variables extends OperationVariables>(
		query: TypedDocumentNode<Data, Variables>,
		variables = {} as Variables,
	) => {
		const context = { accessToken, mayRetry: true };
		const options = { query, variables, context, fetchPolicy: "no-cache" };
		const { data } = await client.query<Data>(options as never);
		return { query, variables, data: data as Data };
	};

/**
 * Fetches everything that a session needs. Nothing stored changes meanwhile. Resolves with undefined if the account can't
 * be fetched. `onStepCompleted` gets the names of the steps, for the log of a failed sign-in.
 */
export async function fetchSessionData(
	client: ApolloClient,
	accessToken: AccessToken,
	onStepCompleted: (step: string) => void = () => undefined,
) {
	const queryWithToken = createQueryWithToken(client, accessToken);
	const labsRequest = withTimeout(queryWithToken(LABS_QUERY), LABS_TIMEOUT_MS).catch(() => ({
		query: LABS_QUERY,
		data: NO_LABS,
	}));
	const [userResult, accountResult, flagsResult, userHash] = await Promise.all([
		queryWithToken(USER_QUERY_GQL),
		queryWithToken(ACCOUNT_QUERY).catch(() => undefined),
		queryWithToken(FLAG_EXPERIMENT_QUERY, flagVariables),
		fetchIntercomHash(accessToken).catch(() => ""),
	]);
	onStepCompleted("fetchUser, fetchAccount, fetchIntercomHash, refetchFlagsAndExperiments");
	const wizardResult = userResult.data.user?.isAccountOwner
		? await queryWithToken(SETUP_WIZARD_STATE_QUERY)
		: undefined;
	onStepCompleted("fetchSetupWizard");
	if (!accountResult) return undefined;

	const labsResult = await labsRequest;
	return {
		accessToken,
		userHash,
		/** Only an account's owner has a setup wizard. */
		wizard: wizardResult?.data.account,
		/** Still to be written to the cache, where the providers read them. */
		queryResults: [userResult, accountResult, flagsResult, labsResult],
	};
}

export type SessionData = NonNullable<Awaited<ReturnType<typeof fetchSessionData>>>;
