import { useAccountContext } from "@/providers/Account";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";

/** Whether to advertise Tap to Pay to the business. */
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
