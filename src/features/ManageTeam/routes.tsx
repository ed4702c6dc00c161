import { lazy } from "react";
import { type FeatureRoute, MANAGE_TEAM_ROUTE } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: MANAGE_TEAM_ROUTE,
		screen: lazy(async () => ({ default: (await import("./views/ManageTeam")).ManageTeam })),
	},
];
