import type { OnMyWayConfiguration, OnMyWayContact } from "@/components/AddressActions";
import type { VisitCreateOriginEnum } from "@/graphql/enums";
import type { VisitViewOrigin, VisitViewTabScreenName } from "@/navigation/routes";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		VisitView: {
			visitId: string;
			/** The tab to open on. */
			screen?: VisitViewTabScreenName;
			origin?: VisitViewOrigin;
			/** For analytics, from the opening screen. */
			visitDate?: string | null;
			visitAssignment?: string[];
			/** Opened from the schedule's map. */
			navigateFromMapView?: boolean;
			/** Each new value refetches the visit. */
			_refresh?: number;
			allowTabNavAnimation?: boolean;
		};
		VisitEditSchedule: {
			visitId: string;
			/** From the opening screen. This screen loads them itself too. */
			startAt?: string | null;
			endAt?: string | null;
			allDay?: boolean;
		};
		VisitSelect: {
			jobId: string;
			/** Names the job if the screen was opened from a new invoice. */
			headerTitle?: string;
			/** Opens the new invoice, if not in the usual way. */
			showInvoice?: RouteParams["InvoiceQuickCreateInvoiceFromJob"]["showInvoice"];
		};
		VisitCreate: { jobId?: string; origin?: VisitCreateOriginEnum };
		VisitTitle: {
			record?: string;
			visitDetails: { title?: string | null };
			/** Rejects with a `FormSubmitError`. */
			onSave: (changes: { title?: string }) => Promise<unknown>;
		};
		VisitEditAssignedTeam: { visitId: string };
		VisitEditInstructions: { visitId: string };
		SendOnMyWayMessage: OnMyWayConfiguration;
		ContactSelect: {
			contacts: OnMyWayContact[];
			/**
			 * Called with the selected ids, with undefined for the client, or with an empty object if the screen was closed.
			 */
			callback: (answer: { contactIds?: (string | undefined)[] }) => void;
		};
	}
}
