import { useIsDayCached } from "@/graphql/day";
import { useScheduleTimeRange } from "@/hooks/useScheduleTimeRange";
import { useToday } from "@/providers/Account";
import { type RuleName, useAuthorize } from "@/providers/Authorization";
import { useSetupWizardState } from "@/providers/SetupWizard";

/**
 * Returns a function that tells whether the user can use a feature offline. Notes and forms need the day's visits in the
 * cache. None of it is available during the setup wizard, or at a point of sale.
 */
export function useWorksOffline(): (right: RuleName) => boolean {
	const { can } = useAuthorize();
	const { setupWizardCompleted } = useSetupWizardState();
	const today = useToday();
	const { startAt } = useScheduleTimeRange(today);
	const isTodayCached = useIsDayCached(startAt.toISOString());
	const hasOfflineFeatures = setupWizardCompleted && !can("viewMobilePOSPilot");
	return (right) => {
		if (!hasOfflineFeatures || !can(right)) return false;
		return right === "startTimer" || isTodayCached;
	};
}
