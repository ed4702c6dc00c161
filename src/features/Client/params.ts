import type { PickerParams } from "@/components/ClientAndPropertyActionItems";
import type { ClientViewTabScreenName } from "@/navigation/routes";
import type { ClientSectionEnum } from "./utils/sections";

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
		ClientCreate:
			| {
					/** Gets the new client; without it he is opened. */
					callback?: (client: { id: string }) => void;
					/** A full name to start with. */
					clientName?: string;
			  }
			| undefined;
		ClientSearch:
			| (PickerParams & {
					/** True unless said otherwise. */
					allowClientCreation?: boolean;
			  })
			| undefined;
		ClientProperties: { clientId: string };
		ClientUpsert: { clientId?: string; section?: ClientSectionEnum };
	}
}
