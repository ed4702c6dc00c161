import type { PickerParams } from "@/components/ClientAndPropertyActionItems";
import type { EmailAddress, PhoneNumber } from "@/components/ContactOptionsSheets";
import type { ClientViewTabScreenName } from "@/navigation/routes";
import type { SourceAttribution } from "./components/LeadSource";
import type { ClientSectionEnum } from "./utils/sections";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		ClientView: {
			clientId: string;
			/** The tab to open on. */
			screen?: ClientViewTabScreenName;
			/** The property that the overview shows, and scrolls to. */
			displayPropertyId?: string;
			/** Each new value refetches the client. */
			_refresh?: number;
			allowTabNavAnimation?: boolean;
		};
		ClientCreate:
			| {
					/** Called with the new client. Without it, the client's screen opens. */
					callback?: (client: { id: string }) => void;
					/** The text of the search that didn't find the client, usually the name. */
					clientName?: string;
			  }
			| undefined;
		PosClientCreate:
			| {
					/** The text of the search that didn't find the client, usually the name. */
					clientName?: string;
			  }
			| undefined;
		ClientSearch:
			| (PickerParams & {
					/** Defaults to true. */
					allowClientCreation?: boolean;
			  })
			| undefined;
		ClientProperties: { clientId: string };
		ClientContactDetailsEdit: {
			clientId: string;
			clientPhones: readonly PhoneNumber[];
			clientEmails: readonly EmailAddress[];
		};
		LeadSourceEdit: { onSelectChange: (attribution: SourceAttribution) => void };
		ClientUpsert: { clientId: string; section?: ClientSectionEnum };
	}
}
