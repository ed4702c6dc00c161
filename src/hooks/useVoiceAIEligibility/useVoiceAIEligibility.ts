import { useAuthorize } from "@/providers/Authorization";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { useUserContext } from "@/providers/User";

export function useVoiceAIEligibility() {
	const { user } = useUserContext();
	const { can } = useAuthorize();
	const { flagEnabled } = useFlags();
	const isForAllUsers =
		flagEnabled(FLAGS.BriskoAiMobileNonAdmin) || can("briskoAiMobileNonAdminLabEnabled");
	/** The user may talk to the assistant. */
	const eligibleToUseVoiceAI =
		(user.admin || user.accountOwner || isForAllUsers) && !can("viewMobilePOSPilot");
	/** The service's other language model provider has no voice. */
	const voiceAIAvailable = !flagEnabled(FLAGS.BriskoTandrelAzureLLMProvider);
	return {
		eligibleToUseVoiceAI,
		voiceAIAvailable,
		canUseVoiceAI: eligibleToUseVoiceAI && voiceAIAvailable,
	};
}
