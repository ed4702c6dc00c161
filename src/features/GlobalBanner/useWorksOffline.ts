import { useIsDayHeld } from "@/graphql/day";
import { useScheduleTimeRange } from "@/hooks/useScheduleTimeRange";
import { useToday } from "@/providers/Account";
import { type RuleName, useAuthorize } from "@/providers/Authorization";
import { useSetupWizardState } from "@/providers/SetupWizard";

/**
 * Whether somebody can go on with something while there is no network. Notes and forms belong to the visits of
 * his day, which the phone may not have; and neither the set-up wizard nor a point of sale leads to any of it.
 */
export function useWorksOffline(): (right: RuleName) => boolean {
	const { can } = useAuthorize();
	const { setupWizardCompleted } = useSetupWizardState();
	const { startAt } = useScheduleTimeRange(useToday());
	const isDayHeld = useIsDayHeld(startAt.toISOString());
	const hasDay = setupWizardCompleted && !can("viewMobilePOSPilot");
	return (right) => hasDay && can(right) && (right === "startTimer" || isDayHeld);
}
