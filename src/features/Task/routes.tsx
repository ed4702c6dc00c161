import { ASSIGNED_TEAM_ROUTE, type FeatureRoute, lazyScreen } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: ASSIGNED_TEAM_ROUTE,
		screen: lazyScreen(async () => (await import("./views/AssignedTeam")).AssignedTeam),
	},
];
