import { useAccountContext } from "@/providers/Account";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";

/** Whether the business is invited to take cards with its phones. */
export function useShouldShowTapToPaySection(): { shouldShowTapToPaySection: boolean } {
	const { country } = useAccountContext().account;
	const { flagEnabled } = useFlags();
	const isRolledOut =
		(country === "United States" && flagEnabled(FLAGS.TapToPayRolloutMobile)) ||
		(country === "Canada" && flagEnabled(FLAGS.TapToPayRolloutMobileCA));
	return {
		shouldShowTapToPaySection: isRolledOut && flagEnabled(FLAGS.TapToPayIosRequirementsChecklist),
	};
}
