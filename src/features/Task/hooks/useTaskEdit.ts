import { useMutation } from "@apollo/client/react";
import { submitChange } from "@/graphql/submit";
import { TASK_EDIT_MUTATION } from "./documents";
import type { TaskEditMutationVariables } from "./documents.generated";

/** Changes a task, or it and all later ones of its series; rejects with a `FormSubmitError`. */
export function useTaskEdit(taskId: string) {
	const [edit] = useMutation(TASK_EDIT_MUTATION);
	return (input: TaskEditMutationVariables["input"]) =>
		submitChange(taskId, edit, { taskId, input });
}
