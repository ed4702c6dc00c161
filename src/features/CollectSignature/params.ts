import type { CollectSignatureObjects, RouteName } from "@/navigation/routes";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		CollectSignature: {
			signatureObject: CollectSignatureObjects;
			objectId: string;
			/** The number of the signed record, shown to the client. */
			objectNumber?: number | string;
			cost?: number;
			/** Whether signing can't be skipped. */
			isRequired: boolean;
			/** Called after saving. If neither this nor a route is set, the screen stays open. */
			onSuccess?: () => unknown;
			successNavigationRoute?: RouteName;
			/** Called if the client doesn't sign. If neither this nor a route is set, the screen closes. */
			onSkip?: () => unknown;
			skipNavigationRoute?: RouteName;
			toastPosition?: "top" | "bottom";
		};
	}
}
