import { useMutation } from "@apollo/client/react";
import { failureOf, failureOrSuccessFromPromise, isFailure } from "@/utils/result";
import {
	PERSIST_AND_BACKFILL_ARRIVAL_WINDOW_ONBOARDING_SETTINGS,
	PERSIST_ARRIVAL_WINDOW_ONBOARDING_SETTINGS,
} from "./documents";
import type { PersistAndBackfillArrivalWindowOnboardingSettingsMutation } from "./documents.generated";

interface OnboardingChoice {
	durationInMinutes: number;
	centered: boolean;
	applyToAllJobs: boolean;
}

type Answer = Partial<PersistAndBackfillArrivalWindowOnboardingSettingsMutation>;

/** The service returns refusals within the data. */
const isRefused = ({
	updateNotification,
	arrivalWindowsSettingsEdit,
	jobsBackfillArrivalWindows,
}: Answer): boolean =>
	[
		updateNotification?.errors,
		arrivalWindowsSettingsEdit?.userErrors,
		jobsBackfillArrivalWindows?.userErrors,
	].some((errors) => errors?.length);

/**
 * Enables the clients' reminders and saves the position of arrival windows. For all jobs it also saves their length.
 * The texts of the reminders aren't changed. `update` never rejects.
 */
export function usePersistArrivalWindowOnboarding(applyToAllJobs: boolean) {
	const [persist, { data, error, loading }] = useMutation(
		applyToAllJobs
			? PERSIST_AND_BACKFILL_ARRIVAL_WINDOW_ONBOARDING_SETTINGS
			: PERSIST_ARRIVAL_WINDOW_ONBOARDING_SETTINGS,
	);
	async function update({
		durationInMinutes,
		centered,
		applyToAllJobs: isForAll,
	}: OnboardingChoice) {
		const result = await failureOrSuccessFromPromise(
			persist({
				variables: {
					communicationsAttributes: { enabled: true },
					arrivalWindowsSettingsAttributes: {
						durationInMinutes: isForAll ? durationInMinutes : null,
						centered,
					},
				},
			}),
		);
		if (isFailure(result)) return result;
		const answer = result.success.data;
		return answer && !isRefused(answer) ? result : failureOf(result.success.error ?? answer);
	}
	return { data, update, error, loading };
}
