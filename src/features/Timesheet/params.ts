import type { MappedTimesheetEntry } from "./utils/mapTimesheetEntries";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		Timesheet:
			| {
					/** Each new value fetches the day anew. */
					_refresh?: number;
			  }
			| undefined;
		TimeSheetEdit: {
			/** The entry as its list showed it. */
			pressedItem: MappedTimesheetEntry;
			/** Left out, the timesheet opens. */
			onSubmitSuccess?: () => void;
		};
	}
}
