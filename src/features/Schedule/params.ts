import type { ScheduleMember, SelectedScheduleView } from "@/providers/ScheduleStore";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		SCHEDULE:
			| {
					/** Set if the voice assistant has opened the schedule. */
					usingVoiceNav?: boolean;
					subView?: SelectedScheduleView;
					selectedUser?: ScheduleMember;
					/** The date in the assistant's format. */
					selectedDate?: string;
			  }
			| undefined;
	}
}
