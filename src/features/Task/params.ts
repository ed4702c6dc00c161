import type { TeamMember } from "@/components/AssignedTeamCard";
import type { TaskCreateOrigin } from "@/navigation/routes";
import type { EditableTask } from "./utils/editableTask";
import type { TaskScheduleAttributes } from "./utils/taskSchedule";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		AssignedTeam: {
			initialAssignedUserIds?: string[];
			/** Of work that the service has: who does it by now. */
			fetchTeam?: () => Promise<readonly { id: string }[] | null | undefined>;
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
