import type { ScheduleMember, SelectedScheduleView } from "@/providers/ScheduleStore";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		SCHEDULE:
			| {
					/** The voice assistant has opened the schedule and says what to show. */
					usingVoiceNav?: boolean;
					subView?: SelectedScheduleView;
					selectedUser?: ScheduleMember;
					/** As the assistant wrote it. */
					selectedDate?: string;
			  }
			| undefined;
	}
}
