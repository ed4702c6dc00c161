import { device } from "@/platform/device";
import { useAccountContext } from "@/providers/Account";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";

/** The flag of each country where the phone itself may read cards. */
const rolloutFlags = new Map<string | null | undefined, string>([
	["United States", FLAGS.TapToPayRolloutMobile],
	["Canada", FLAGS.TapToPayRolloutMobileCA],
]);

/** Whether the phone itself can read a contactless card. Browsers simulate an iPhone. */
export function useGetTapToPayEnabled(): { isTapToPayEnabled: boolean } {
	const { country } = useAccountContext().account;
	const { flagEnabled } = useFlags();
	const rolloutFlag = rolloutFlags.get(country);
	const isOffered =
		rolloutFlag !== undefined &&
		flagEnabled(FLAGS.CollectPaymentsRefreshMobile) &&
		flagEnabled(rolloutFlag);
	// Each flag that is read is also reported, so this one isn't read without need.
	if (!isOffered) return { isTapToPayEnabled: false };
	const isDeviceReady =
		device.system() === "android" || flagEnabled(FLAGS.TapToPayIosRequirementsChecklist);
	return { isTapToPayEnabled: isDeviceReady };
}
