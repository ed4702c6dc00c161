import type { ClientViewTabScreenName } from "@/navigation/routes";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		ClientView: {
			clientId?: string;
			/** The tab to open on. */
			screen?: ClientViewTabScreenName;
			/** The property that the overview shows, and scrolls to. */
			displayPropertyId?: string;
			/** Each new value fetches the client anew. */
			_refresh?: number;
			allowTabNavAnimation?: boolean;
		};
	}
}
