import { type FeatureRoute, lazyScreen, SIGNATURE_INPUT_ROUTE } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: SIGNATURE_INPUT_ROUTE,
		screen: lazyScreen(
			async () =>
				(await import("@/components/CustomForm/SignatureInput/SignatureInput")).SignatureInput,
		),
	},
];
