import { useRoute } from "@react-navigation/native";
import type { RouteParams } from "@/navigation/routes";

/** What one of the screens of this feature was opened with. */
export const useLineItemParams = <Name extends keyof RouteParams>(): RouteParams[Name] =>
	useRoute().params as RouteParams[Name];
