import {
	ASSIGNED_TEAM_ROUTE,
	type FeatureRoute,
	lazyScreen,
	TASK_CREATE_ROUTE,
	TASK_EDIT_ASSIGNED_TEAM_ROUTE,
	TASK_EDIT_DETAILS_ROUTE,
	TASK_SCHEDULE_EDIT_ROUTE,
	TASK_VIEW_ROUTE,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: ASSIGNED_TEAM_ROUTE,
		screen: lazyScreen(async () => (await import("./views/AssignedTeam")).AssignedTeam),
	},
	{
		name: TASK_VIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/TaskView")).TaskView),
	},
	{
		name: TASK_CREATE_ROUTE,
		screen: lazyScreen(async () => (await import("./views/TaskCreate")).TaskCreate),
	},
	{
		name: TASK_EDIT_DETAILS_ROUTE,
		screen: lazyScreen(async () => (await import("./views/TaskEditDetails")).TaskEditDetails),
	},
	{
		name: TASK_EDIT_ASSIGNED_TEAM_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/TaskEditAssignedTeam")).TaskEditAssignedTeam,
		),
	},
	{
		name: TASK_SCHEDULE_EDIT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/TaskScheduleEdit")).TaskScheduleEdit),
	},
];
