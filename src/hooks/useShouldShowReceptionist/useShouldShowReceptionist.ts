import { useAuthorize } from "@/providers/Authorization";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";

export function useShouldShowReceptionist(): { shouldShowReceptionist: boolean } {
	const { can } = useAuthorize();
	const { flagEnabled } = useFlags();
	return { shouldShowReceptionist: flagEnabled(FLAGS.AirOnMobile) && can("manageReceptionist") };
}
