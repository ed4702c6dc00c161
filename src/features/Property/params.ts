import type { PickerParams } from "@/components/ClientAndPropertyActionItems";
import type { ClientProperty } from "@/hooks/useClientQuery";

/** What a save answers: the client, with the property that was saved first. */
export interface SavedProperty {
	client?: { clientProperties: { nodes: readonly { id: string }[] } } | null;
}

declare module "@/navigation/routes/params" {
	interface RouteParams {
		PropertySearch: PickerParams & { clientId: string };
		PropertyUpsert: {
			clientId: string;
			/** The one to edit; without it a new one. */
			property?: ClientProperty;
			/** Leaves the form, which never does so by itself. */
			onSubmitSuccess?: (saved: SavedProperty) => void;
		};
	}
}
