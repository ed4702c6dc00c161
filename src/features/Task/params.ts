import type { TeamMember } from "@/components/AssignedTeamCard";
import type { SharedWork } from "@/components/EditAssignedTeam";
import type { TaskCreateOrigin } from "@/navigation/routes";
import type { EditableTask } from "./utils/editableTask";
import type { TaskScheduleAttributes } from "./utils/taskSchedule";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		AssignedTeam: {
			initialAssignedUserIds?: string[];
			/** None yet when something new is made. */
			work?: SharedWork;
			/** Gets the chosen members; `editFuture` is for what repeats. */
			setAssignedTeam: (team: TeamMember[], editFuture: boolean) => void;
		};
		TaskView: {
			id: string;
			/** The schedule's map has opened it. */
			navigateFromMapView?: boolean;
			/** Each new value fetches the task anew. */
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
					/** Takes the schedule in place of the service; it rejects as a form's save does. */
					callback: (schedule: TaskScheduleAttributes) => unknown;
			  };
	}
}
