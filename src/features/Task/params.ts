import type { TeamMember } from "@/components/AssignedTeamCard";
import type { TeamRecord } from "@/components/EditAssignedTeam";
import type { TaskCreateOrigin } from "@/navigation/routes";
import type { EditableTask } from "./utils/editableTask";
import type { TaskScheduleAttributes } from "./utils/taskSchedule";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		AssignedTeam: {
			initialAssignedUserIds?: string[];
			/** Absent while something new is created. */
			work?: TeamRecord;
			/** Called with the selected members. `editFuture` is for recurring work. */
			setAssignedTeam: (team: TeamMember[], editFuture: boolean) => void;
		};
		TaskView: {
			id: string;
			/** Whether the schedule's map has opened it. */
			navigateFromMapView?: boolean;
			/** Each new value refetches the task. */
			_refresh?: number;
		};
		TaskCreate:
			| {
					/** The start of a slot in the schedule, as an instant. */
					date?: Date;
					/** The slot is a whole day. */
					anytime?: boolean;
					users?: { id?: string; name?: string }[];
					origin?: TaskCreateOrigin;
			  }
			| undefined;
		TaskEditDetails: { task: EditableTask };
		TaskEditAssignedTeam: { task: EditableTask };
		TaskScheduleEdit:
			| { task: EditableTask }
			| {
					taskStartAt?: string | null;
					taskEndAt?: string | null;
					taskAllDay?: boolean;
					/** Called with the schedule, which isn't sent to the service then. Rejects with a `FormSubmitError`. */
					callback: (schedule: TaskScheduleAttributes) => unknown;
			  };
	}
}
