import { createContext } from "react";

const nothing = () => undefined;

export interface AppReview {
	/** Somebody is to be asked how he likes the app. */
	shouldShowAppReviewPrompt: boolean;
	/** He is being asked. */
	setUserSeenAppReviewPrompt: () => void;
	/** Finds out, once a day, whether it is time to ask. */
	refreshAppReviewPromptCTAStatus: () => void;
	/** He loves it, and the store has asked for a review. */
	markLovedItCTAShown: () => void;
}

export const AppReviewContext = createContext<AppReview>({
	shouldShowAppReviewPrompt: false,
	setUserSeenAppReviewPrompt: nothing,
	refreshAppReviewPromptCTAStatus: nothing,
	markLovedItCTAShown: nothing,
});
AppReviewContext.displayName = "AppReviewContext";
