import { COLLECT_SIGNATURE_ROUTE, type FeatureRoute, lazyScreen } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: COLLECT_SIGNATURE_ROUTE,
		screen: lazyScreen(async () => (await import("./views/CollectSignature")).CollectSignature),
		// A stroke that begins at the edge would close the screen.
		options: { gestureEnabled: false },
		isOnWhite: true,
	},
];
