import { device } from "@/platform/device";
import { useAccountContext } from "@/providers/Account";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";

const rollouts = new Map<string | null | undefined, string>([
	["United States", FLAGS.TapToPayRolloutMobile],
	["Canada", FLAGS.TapToPayRolloutMobileCA],
]);

/** Whether the phone itself can read a contactless card. Browsers simulate an iPhone. */
export function useGetTapToPayEnabled(): { isTapToPayEnabled: boolean } {
	const { country } = useAccountContext().account;
	const { flagEnabled } = useFlags();
	const rollout = rollouts.get(country);
	const isOffered =
		rollout !== undefined &&
		flagEnabled(FLAGS.CollectPaymentsRefreshMobile) &&
		flagEnabled(rollout);
	return {
		isTapToPayEnabled:
			isOffered &&
			(device.system() === "android" || flagEnabled(FLAGS.TapToPayIosRequirementsChecklist)),
	};
}
