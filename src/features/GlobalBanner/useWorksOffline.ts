import { useIsDayCached } from "@/graphql/day";
import { useScheduleTimeRange } from "@/hooks/useScheduleTimeRange";
import { useToday } from "@/providers/Account";
import { type RuleName, useAuthorize } from "@/providers/Authorization";
import { useSetupWizardState } from "@/providers/SetupWizard";

/**
 * Whether the user can go on with something offline. Notes and forms need the day's visits in the cache. Neither the
 * setup wizard nor a point of sale offers any of it.
 */
export function useWorksOffline(): (right: RuleName) => boolean {
	const { can } = useAuthorize();
	const { setupWizardCompleted } = useSetupWizardState();
	const { startAt } = useScheduleTimeRange(useToday());
	const isDayHeld = useIsDayCached(startAt.toISOString());
	const hasDay = setupWizardCompleted && !can("viewMobilePOSPilot");
	return (right) => hasDay && can(right) && (right === "startTimer" || isDayHeld);
}
