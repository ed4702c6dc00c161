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
			/** As the opener knew them. */
			visitDate?: string | null;
			visitAssignment?: string[];
			/** The schedule's map has opened it. */
			navigateFromMapView?: boolean;
			/** Each new value fetches the visit anew. */
			_refresh?: number;
			allowTabNavAnimation?: boolean;
		};
		VisitEditSchedule: {
			visitId: string;
			/** As the opener knows them; the screen asks by itself. */
			startAt?: string | null;
			endAt?: string | null;
			allDay?: boolean;
		};
		VisitSelect: {
			jobId: string;
			/** Names the job, for whoever comes from a new invoice. */
			headerTitle?: string;
		};
		VisitCreate: { jobId?: string; origin?: VisitCreateOriginEnum };
		VisitTitle: {
			record?: string;
			visitDetails: { title?: string | null };
			/** Rejects as a form's save does. */
			onSave: (changes: { title?: string }) => Promise<unknown>;
		};
		VisitEditAssignedTeam: { visitId: string };
		VisitEditInstructions: { visitId: string };
		SendOnMyWayMessage: OnMyWayConfiguration;
		ContactSelect: {
			contacts: OnMyWayContact[];
			/** Gets the chosen ids, undefined for the client himself, or nothing when the screen was closed. */
			callback: (answer: { contactIds?: (string | undefined)[] }) => void;
		};
	}
}
