import { Platform } from "react-native";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";

/** Whether workers are asked for a review too; this is their first screen. */
export const useAppPreReviewPromptSplit = () => ({
	hasOnTreatment: useFlags().flagEnabled(FLAGS.AppPreReviewPrompt) && Platform.OS !== "android",
});
