import type { ScheduleMember, SelectedScheduleView } from "@/providers/ScheduleStore";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		SCHEDULE:
			| {
					/** Set if the voice assistant has opened the schedule. */
					usingVoiceNav?: boolean;
					subView?: SelectedScheduleView;
					selectedUser?: ScheduleMember;
					/** As the assistant wrote it. */
					selectedDate?: string;
			  }
			| undefined;
	}
}
