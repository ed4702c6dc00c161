import type { RequestViewTabScreenName } from "@/navigation/routes";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		RequestView: {
			requestId: string;
			/** The tab to open on. */
			screen?: RequestViewTabScreenName;
			/** The schedule's map has opened it. */
			navigateFromMapView?: boolean;
			/** Each new value fetches the request anew. */
			_refresh?: number;
			allowTabNavAnimation?: boolean;
		};
		AssessmentViewLoader: { assessmentId: string; screen?: RequestViewTabScreenName };
	}
}
