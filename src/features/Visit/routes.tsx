import {
	CONTACT_SELECT_ROUTE,
	type FeatureRoute,
	lazyScreen,
	SEND_ON_MY_WAY_MESSAGE_ROUTE,
	VISIT_CREATE_ROUTE,
	VISIT_EDIT_ASSIGNED_TEAM_ROUTE,
	VISIT_EDIT_INSTRUCTIONS_ROUTE,
	VISIT_EDIT_SCHEDULE_ROUTE,
	VISIT_SELECT_ROUTE,
	VISIT_TITLE_ROUTE,
	VISIT_VIEW_ROUTE,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: VISIT_VIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/VisitView")).VisitView),
	},
	{
		name: VISIT_CREATE_ROUTE,
		screen: lazyScreen(async () => (await import("./views/VisitCreate")).VisitCreate),
	},
	{
		name: VISIT_EDIT_ASSIGNED_TEAM_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/VisitEditAssignedTeam")).VisitEditAssignedTeam,
		),
	},
	{
		name: VISIT_EDIT_INSTRUCTIONS_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/VisitEditInstructions")).VisitEditInstructions,
		),
	},
	{
		name: VISIT_TITLE_ROUTE,
		screen: lazyScreen(
			async () =>
				(await import("./views/VisitView/components/DetailsTab/VisitTitleEdit")).VisitTitleEdit,
		),
	},
	{
		name: VISIT_EDIT_SCHEDULE_ROUTE,
		screen: lazyScreen(async () => (await import("./views/VisitEditSchedule")).VisitEditSchedule),
	},
	{
		name: VISIT_SELECT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/VisitSelect")).VisitSelect),
	},
	{
		name: SEND_ON_MY_WAY_MESSAGE_ROUTE,
		screen: lazyScreen(
			async () => (await import("@/components/SendOnMyWayMessage")).SendOnMyWayMessage,
		),
	},
	{
		name: CONTACT_SELECT_ROUTE,
		screen: lazyScreen(async () => (await import("@/components/ContactSelect")).ContactSelect),
	},
];
