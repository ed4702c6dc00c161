import { USERS_QUERY } from "@/components/EditAssignedTeam/useActivatedUsers";
import type { UsersQuery } from "@/components/EditAssignedTeam/useActivatedUsers.generated";
import { getApolloClient } from "@/graphql/clients/getApolloClient";
import { readToEnd } from "@/graphql/submit";
import { inTime } from "@/utils/inTime";
import { voiceTelemetry } from "../voiceTelemetry";

type Users = UsersQuery["users"]["nodes"];

/** Longer than this, and the assistant seems to have gone. */
const PATIENCE = 10_000;

const allUsers = (): Promise<Users> =>
	readToEnd(async (cursor) => {
		const asked = {
			query: USERS_QUERY,
			variables: { cursor },
			fetchPolicy: "network-only",
		} as const;
		const { data } = await getApolloClient().query(asked);
		return data?.users ?? { nodes: [], pageInfo: { hasNextPage: false } };
	});

/** Everybody who works here. Never fails. */
export async function performUsersLookup(): Promise<{ users: Users; error?: string }> {
	try {
		const users = await inTime(allUsers(), PATIENCE);
		if (!users.length) throw new Error("No users");
		return { users };
	} catch (error) {
		voiceTelemetry.recordError("User lookup error:", error);
		return { users: [], error: "Failed to lookup users of the account" };
	}
}
