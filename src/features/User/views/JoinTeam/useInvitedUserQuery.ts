import { useQuery } from "@apollo/client/react";
import { INVITED_USER_QUERY } from "./documents";

/** The user whom an invitation is for; undefined if the service doesn't know it. */
export function useInvitedUserQuery(invitationCode: string | undefined) {
	const { data, error, loading, refetch } = useQuery(INVITED_USER_QUERY, {
		variables: { invitationCode: invitationCode ?? "" },
		skip: !invitationCode,
		fetchPolicy: "cache-and-network",
	});
	return { invitedUser: data?.invitedUser, queryError: error, loading, refetch };
}
