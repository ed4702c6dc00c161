import { Platform } from "react-native";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";

/** Whether workers are asked for a review too; this is their first screen. */
export function useAppPreReviewPromptSplit() {
	const { flagEnabled } = useFlags();
	return { hasOnTreatment: flagEnabled(FLAGS.AppPreReviewPrompt) && Platform.OS !== "android" };
}
