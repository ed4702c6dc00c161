import {
	BRISKO_CAM_ROUTE,
	type FeatureRoute,
	lazyScreen,
	NOTE_UPSERT_ROUTE,
	NOTES_LIST_VIEW_ROUTE,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: NOTE_UPSERT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/NoteUpsert")).NoteUpsert),
	},
	{
		name: NOTES_LIST_VIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/NotesListView")).NotesListView),
	},
	{
		name: BRISKO_CAM_ROUTE,
		screen: lazyScreen(
			async () => (await import("@/components/BriskoCam/BriskoCamScreen")).BriskoCamScreen,
		),
		options: { headerShown: false, animation: "fade" },
	},
];
