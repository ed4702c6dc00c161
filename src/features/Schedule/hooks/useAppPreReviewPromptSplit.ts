import { Platform } from "react-native";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";

/** Whether workers are asked for a review too, whose first screen this is. */
export const useAppPreReviewPromptSplit = () => ({
	hasOnTreatment: useFlags().flagEnabled(FLAGS.AppPreReviewPrompt) && Platform.OS !== "android",
});
