import { useIsFocused } from "@react-navigation/native";
import { useContext } from "react";
import { useUserContext } from "@/providers/User";
import { AppReviewContext } from "../../context";
import { PreReviewPrompt } from "./PreReviewPrompt";

/** Shows the prompt only while its screen is focused, so that it never interrupts. */
export function PreReviewPromptLoader({ includesWorkers = false }: { includesWorkers?: boolean }) {
	const { shouldShowAppReviewPrompt, ...appReview } = useContext(AppReviewContext);
	const { user, loading } = useUserContext();
	const isFocused = useIsFocused();
	const canSeePrompt = user.admin || includesWorkers;
	if (loading || !canSeePrompt) return null;
	const [userFirstName = ""] = user.name.trim().split(" ");
	return (
		<PreReviewPrompt
			{...appReview}
			shouldShowAppReviewPrompt={shouldShowAppReviewPrompt && isFocused}
			userFirstName={userFirstName}
		/>
	);
}
