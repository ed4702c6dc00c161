import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { AssignedUsersFragment } from "@/graphql/documents";
import { submitChange } from "@/graphql/submit";
import type { VisitEditAssignedUsersDocument } from "./useVisitEditAssignedUsers.generated";

export const VISIT_EDIT_ASSIGNED_USERS: VisitEditAssignedUsersDocument = gql`
	mutation VisitEditAssignedUsers($visitId: EncodedId!, $input: VisitEditAssignedUsersInput!) {
		data: visitEditAssignedUsers(visitId: $visitId, input: $input) {
			visit {
				id
				assignedUsers {
					...AssignedUsers
				}
			}
			userErrors {
				path
				message
			}
		}
	}
	${AssignedUsersFragment}
`;

/** Assigns a visit to other users. Rejects with a `FormSubmitError`. */
export function useVisitEditAssignedUsers(visit: { id: string } | undefined) {
	const [editAssignedUsers, { loading, error }] = useMutation(VISIT_EDIT_ASSIGNED_USERS);
	async function handleSubmit(users: readonly { id: string }[]) {
		if (!visit) return undefined;
		const input = { assignedUserIds: users.map(({ id }) => id) };
		return submitChange(visit.id, editAssignedUsers, { visitId: visit.id, input });
	}
	return { handleSubmit, loading, error };
}
