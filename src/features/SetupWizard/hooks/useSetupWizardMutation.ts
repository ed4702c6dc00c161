import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { isTemporaryFailure } from "@/graphql/recovery";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useSetupWizardContext } from "@/providers/SetupWizard";
import { isDeviceOnline } from "@/utils/network";
import { pause } from "@/utils/pause";
import { SETUP_WIZARD_MUTATION } from "./documents";
import type { SetupWizardMutation, SetupWizardMutationVariables } from "./documents.generated";

const MAX_SAVE_ATTEMPTS = 3;
const SAVE_RETRY_PAUSE_MS = 500;

/**
 * Repeats a save whose response got lost, so that a new owner doesn't get stuck. Saving the same answers twice does no
 * harm.
 */
async function saveWithRetries<Result>(save: () => Promise<Result>): Promise<Result> {
	for (let attempt = 1; ; attempt++) {
		try {
			return await save();
		} catch (error) {
			const canRetry = attempt < MAX_SAVE_ATTEMPTS && isTemporaryFailure(error) && isDeviceOnline();
			if (!canRetry) throw error;
			await pause(SAVE_RETRY_PAUSE_MS);
		}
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
				saveWithRetries(() => save({ variables: { setupWizardInput } })),
			);
			if (result.data?.account) keepSavedAccount(result.data.account);
			return result;
		},
		[save, keepSavedAccount],
	);
	return { handleSubmit };
}
