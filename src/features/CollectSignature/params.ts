import type { CollectSignatureObjects, RouteName } from "@/navigation/routes";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		CollectSignature: {
			signatureObject: CollectSignatureObjects;
			objectId: string;
			/** Names what is signed; without it nothing is said of it. */
			objectNumber?: number | string;
			cost?: number;
			/** Nobody goes on without a signature. */
			isRequired: boolean;
			/** Where one goes on after it was saved. Without either the screen stays. */
			onSuccess?: () => unknown;
			successNavigationRoute?: RouteName;
			/** Where one goes on without a signature: back, if neither says. */
			onSkip?: () => unknown;
			skipNavigationRoute?: RouteName;
			toastPosition?: "top" | "bottom";
		};
	}
}
