import {
	type FeatureRoute,
	lazyScreen,
	RECEPTIONIST_CONVERSATION_ROUTE,
	RECEPTIONIST_DASHBOARD_ROUTE,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: RECEPTIONIST_DASHBOARD_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/ReceptionistDashboard")).ReceptionistDashboard,
		),
	},
	{
		name: RECEPTIONIST_CONVERSATION_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/ReceptionistConversation")).ReceptionistConversation,
		),
		// On newer iPhones, a swipe anywhere goes back, so dragging the recording's bar would leave the screen.
		options: { fullScreenGestureEnabled: false },
	},
];
