import { getAssignedTeam } from "@/components/AssignedTeamCard";
import { EditAssignedTeam } from "@/components/EditAssignedTeam";
import { navigateBack, type ParamsOf, useParams } from "@/navigation/routes";

const NO_USER_IDS: string[] = [];

/** Selects members, and returns them to the screen that opened it. */
export function AssignedTeam() {
	const {
		initialAssignedUserIds = NO_USER_IDS,
		work,
		setAssignedTeam,
	}: Partial<ParamsOf<"AssignedTeam">> = useParams("AssignedTeam");
	return (
		<EditAssignedTeam
			initialAssignedUserIds={initialAssignedUserIds}
			savedRecord={work}
			onSubmit={async (users, editFuture) => setAssignedTeam?.(getAssignedTeam(users), editFuture)}
			onSubmitSuccess={navigateBack}
		/>
	);
}
