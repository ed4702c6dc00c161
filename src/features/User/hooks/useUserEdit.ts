import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { submitChange } from "@/graphql/submit";
import { USER_EDIT } from "../documents";
import type { UserEditMutationVariables } from "../documents.generated";

export function useUserEdit() {
	const [editUser, { loading }] = useMutation(USER_EDIT);
	const handleSubmit = useCallback(
		(variables: UserEditMutationVariables) => submitChange(variables.userId, editUser, variables),
		[editUser],
	);
	return { handleSubmit, loading };
}
