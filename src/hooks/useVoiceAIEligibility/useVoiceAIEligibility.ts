import { useAuthorize } from "@/providers/Authorization";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { useUserContext } from "@/providers/User";

export function useVoiceAIEligibility() {
	const { user } = useUserContext();
	const { can } = useAuthorize();
	const { flagEnabled } = useFlags();
	const isForOthersToo =
		flagEnabled(FLAGS.BriskoAiMobileNonAdmin) || can("briskoAiMobileNonAdminLabEnabled");
	/** The person is entitled to talk with the assistant. */
	const eligibleToUseVoiceAI =
		(user.admin || user.accountOwner || isForOthersToo) && !can("viewMobilePOSPilot");
	/** The other provider of the service's language model has no voice. */
	const voiceAIAvailable = !flagEnabled(FLAGS.BriskoTandrelAzureLLMProvider);
	return {
		eligibleToUseVoiceAI,
		voiceAIAvailable,
		canUseVoiceAI: eligibleToUseVoiceAI && voiceAIAvailable,
	};
}
