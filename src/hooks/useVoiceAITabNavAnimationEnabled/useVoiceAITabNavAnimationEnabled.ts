import { useRoute } from "@react-navigation/native";
import { isRecord } from "@/utils/typeGuards";

/** Whether the screen's tabs slide: always, unless the assistant has opened it without. */
export function useVoiceAITabNavAnimationEnabled(): boolean {
	const { params } = useRoute();
	const wish = isRecord(params) ? params.allowTabNavAnimation : undefined;
	return typeof wish === "boolean" ? wish : true;
}
