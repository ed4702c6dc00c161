/*
 * Gives the loading screen two recorders, one for the end of its first part and one for its
 * completion. Both record a page view with the same source and differ only in the interaction.
 */
import { useRecordEvent, VIEWED_PAGE } from "@/utils/analytics";

const LoadingScreenTracking = "Loading Screen";

const LoadingScreenInteractions = {
	LOADING_SCREEN_TRANSITION: "End of 1st loading screen",
	LOADING_SCREEN_COMPLETE: "Navigate to Onboarding",
} as const;

const createViewEvent = (interaction: string) => ({
	name: VIEWED_PAGE,
	customAttributes: { source: LoadingScreenTracking, interaction },
	sendToAmplitude: true,
});
/**
 * Built once, outside the hook, so each render passes the same object to `useRecordEvent`.
 */
const transitionEvent = createViewEvent(LoadingScreenInteractions.LOADING_SCREEN_TRANSITION);
const completeEvent = createViewEvent(LoadingScreenInteractions.LOADING_SCREEN_COMPLETE);

export const useLoadingScreenTracking = () => ({
	trackLoadingScreenTransition: useRecordEvent(transitionEvent),
	trackLoadingScreenComplete: useRecordEvent(completeEvent),
});
