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

type PersistedSettings = Partial<PersistAndBackfillArrivalWindowOnboardingSettingsMutation>;

/** The service returns refusals within the data. */
const isRefused = ({
	updateNotification,
	arrivalWindowsSettingsEdit,
	jobsBackfillArrivalWindows,
}: PersistedSettings): boolean =>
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
		applyToAllJobs: savesDuration,
	}: OnboardingChoice) {
		const result = await failureOrSuccessFromPromise(
			persist({
				variables: {
					communicationsAttributes: { enabled: true },
					arrivalWindowsSettingsAttributes: {
						durationInMinutes: savesDuration ? durationInMinutes : null,
						centered,
					},
				},
			}),
		);
		if (isFailure(result)) return result;
		const { data: persistedSettings, error: responseError } = result.success;
		if (persistedSettings && !isRefused(persistedSettings)) return result;
		return failureOf(responseError ?? persistedSettings);
	}
	return { data, update, error, loading };
}
