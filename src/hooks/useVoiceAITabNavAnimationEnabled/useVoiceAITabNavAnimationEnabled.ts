import { useRoute } from "@react-navigation/native";
import { isRecord } from "@/utils/typeGuards";

/** Whether the screen's tabs animate. Only the assistant can turn this off. */
export function useVoiceAITabNavAnimationEnabled(): boolean {
	const { params } = useRoute();
	const isAllowed = isRecord(params) ? params.allowTabNavAnimation : undefined;
	return typeof isAllowed === "boolean" ? isAllowed : true;
}
