import { type FeatureRoute, lazyScreen, MANAGE_TEAM_ROUTE } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: MANAGE_TEAM_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ManageTeam")).ManageTeam),
	},
];
