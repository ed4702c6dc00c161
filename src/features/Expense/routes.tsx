import {
	EXPENSE_CREATE_ROUTE,
	EXPENSE_VIEW_ROUTE,
	type FeatureRoute,
	lazyScreen,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: EXPENSE_CREATE_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ExpenseCreate")).ExpenseCreate),
	},
	{
		name: EXPENSE_VIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ExpenseView")).ExpenseView),
	},
];
