import type { MappedTimesheetEntry } from "./utils/mapTimesheetEntries";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		Timesheet:
			| {
					/** Each new value refetches the day. */
					_refresh?: number;
			  }
			| undefined;
		TimeSheetEdit: {
			/** The entry as its list showed it. */
			pressedItem: MappedTimesheetEntry;
			/** Without it, the timesheet opens. */
			onSubmitSuccess?: () => void;
		};
	}
}
