import { useQuotePermissions } from "@/modules/CreateSources";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";

/** A section is released once the flag has one of these values. */
type ReleasedStages = readonly ("wip" | "on")[];

/** Whether the business has the section. An empty one is only shown to users who may fill it. */
export function useIsSectionVisible(hasContent: boolean, releasedStages: ReleasedStages): boolean {
	const { flagStatus } = useFlags();
	const { writeQuotes } = useQuotePermissions();
	const stage = flagStatus(FLAGS.AdvancedQuoteCustomization);
	const isReleased = releasedStages.some((releasedStage) => releasedStage === stage);
	return isReleased && (hasContent || writeQuotes);
}
