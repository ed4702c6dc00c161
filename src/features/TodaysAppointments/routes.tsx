import { type FeatureRoute, lazyScreen, TODAYS_APPOINTMENTS_ROUTE } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: TODAYS_APPOINTMENTS_ROUTE,
		screen: lazyScreen(async () => (await import("./TodaysAppointments")).TodaysAppointments),
	},
];
