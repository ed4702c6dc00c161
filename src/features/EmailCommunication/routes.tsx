/*
 * Maps two route names to their screens, each imported inside the function given to `lazyScreen`
 * rather than at the top.
 */
import {
	ADD_EMAIL_ATTACHMENTS_ROUTE,
	type FeatureRoute,
	lazyScreen,
	SEND_BY_EMAIL_ROUTE,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: SEND_BY_EMAIL_ROUTE,
		screen: lazyScreen(async () => (await import("./views/SendByEmail")).SendByEmail),
	},
	{
		name: ADD_EMAIL_ATTACHMENTS_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/AddEmailAttachments")).AddEmailAttachments,
		),
	},
];
