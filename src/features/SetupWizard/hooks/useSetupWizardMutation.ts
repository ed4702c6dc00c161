import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useSetupWizardContext } from "@/providers/SetupWizard";
import { SETUP_WIZARD_MUTATION } from "./documents";
import type { SetupWizardMutation, SetupWizardMutationVariables } from "./documents.generated";

export type SetupWizardInput = SetupWizardMutationVariables["setupWizardInput"];

/** Saves the answers of one step; rejects with what a form understands. */
export function useSetupWizardMutation() {
	// The wizard reads nothing of it again.
	const [save] = useMutation(SETUP_WIZARD_MUTATION, { fetchPolicy: "no-cache" });
	const { keepSavedAccount } = useSetupWizardContext();
	const handleSubmit = useCallback(
		async (input: SetupWizardInput): Promise<SetupWizardMutation> => {
			const setupWizardInput = { ...input, completed: input.completed ?? false };
			const result = await apolloFormSubmitPromise(() => save({ variables: { setupWizardInput } }));
			if (result.data?.account) keepSavedAccount(result.data.account);
			return result;
		},
		[save, keepSavedAccount],
	);
	return { handleSubmit };
}
