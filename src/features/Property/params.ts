import type { PickerParams } from "@/components/ClientAndPropertyActionItems";
import type { ClientProperty } from "@/hooks/useClientQuery";

/** What a save returns: the client, with the saved property first. */
export interface SavedProperty {
	client?: { clientProperties: { nodes: readonly { id: string }[] } } | null;
}

declare module "@/navigation/routes/params" {
	interface RouteParams {
		PropertySearch: PickerParams & { clientId: string };
		PropertyUpsert: {
			clientId: string;
			/** The property to edit; absent for a new one. */
			property?: ClientProperty;
			/** Closes the form, which never does so itself. */
			onSubmitSuccess?: (saved: SavedProperty) => void;
		};
	}
}
