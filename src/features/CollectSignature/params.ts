import type { CollectSignatureObjects, RouteName } from "@/navigation/routes";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		CollectSignature: {
			signatureObject: CollectSignatureObjects;
			objectId: string;
			/** Shown as the number of what is signed. */
			objectNumber?: number | string;
			cost?: number;
			/** Whether signing can't be skipped. */
			isRequired: boolean;
			/** What follows after saving. Without either the screen stays open. */
			onSuccess?: () => unknown;
			successNavigationRoute?: RouteName;
			/** What follows without a signature. Without either the screen closes. */
			onSkip?: () => unknown;
			skipNavigationRoute?: RouteName;
			toastPosition?: "top" | "bottom";
		};
	}
}
