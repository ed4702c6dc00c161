import type { OnMyWayConfiguration, OnMyWayContact } from "@/components/AddressActions";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		SendOnMyWayMessage: OnMyWayConfiguration;
		ContactSelect: {
			contacts: OnMyWayContact[];
			/** Gets the chosen ids, undefined for the client himself, or nothing when the screen was closed. */
			callback: (answer: { contactIds?: (string | undefined)[] }) => void;
		};
	}
}
