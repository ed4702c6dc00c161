/*
 * Fetches the account's users from the server under a time limit and turns failures into a result
 * with an error text, so that callers check `error` instead of catching.
 */
import { USERS_QUERY } from "@/components/EditAssignedTeam/useActivatedUsers";
import type { UsersQuery } from "@/components/EditAssignedTeam/useActivatedUsers.generated";
import { getApolloClient } from "@/graphql/clients/getApolloClient";
import { withTimeout } from "@/utils/withTimeout";
import { LOOKUP_TIMEOUT_MS } from "../lookupTimeout";
import { voiceTelemetry } from "../voiceTelemetry";

type Users = UsersQuery["users"]["nodes"];

/** All members of the team. Never rejects. */
export async function performUsersLookup(): Promise<{ users: Users; error?: string }> {
	try {
		const queryPromise = getApolloClient().query({
			query: USERS_QUERY,
			fetchPolicy: "network-only",
		});
		const users = (await withTimeout(queryPromise, LOOKUP_TIMEOUT_MS)).data?.users.nodes;
		// No users counts as a failure here: it is recorded and answered like a failed request.
		if (!users?.length) throw new Error("No users");
		return { users };
	} catch (error) {
		voiceTelemetry.recordError("User lookup error:", error);
		return { users: [], error: "Failed to lookup users of the account" };
	}
}
