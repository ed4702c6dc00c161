import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { isTemporaryFailure } from "@/graphql/recovery";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useSetupWizardContext } from "@/providers/SetupWizard";
import { isDeviceOnline } from "@/utils/network";
import { pause } from "@/utils/pause";
import { SETUP_WIZARD_MUTATION } from "./documents";
import type { SetupWizardMutation, SetupWizardMutationVariables } from "./documents.generated";

/** The maximum number of attempts per save, if answers get lost. */
const ATTEMPTS = 3;

/**
 * Repeats a save whose answer got lost. Saving the same answers twice does no harm, and a new owner must not get
 * stuck.
 */
async function again<Result>(save: () => Promise<Result>, attempts = ATTEMPTS): Promise<Result> {
	try {
		return await save();
	} catch (error) {
		if (attempts === 1 || !isTemporaryFailure(error) || !isDeviceOnline()) throw error;
		await pause(500);
		return again(save, attempts - 1);
	}
}

export type SetupWizardInput = SetupWizardMutationVariables["setupWizardInput"];

/** Saves the answers of one step; rejects with a `FormSubmitError`. */
export function useSetupWizardMutation() {
	// The wizard never reads it from the cache.
	const [save] = useMutation(SETUP_WIZARD_MUTATION, { fetchPolicy: "no-cache" });
	const { keepSavedAccount } = useSetupWizardContext();
	const handleSubmit = useCallback(
		async (input: SetupWizardInput): Promise<SetupWizardMutation> => {
			const setupWizardInput = { ...input, completed: input.completed ?? false };
			const result = await apolloFormSubmitPromise(() =>
				again(() => save({ variables: { setupWizardInput } })),
			);
			if (result.data?.account) keepSavedAccount(result.data.account);
			return result;
		},
		[save, keepSavedAccount],
	);
	return { handleSubmit };
}
