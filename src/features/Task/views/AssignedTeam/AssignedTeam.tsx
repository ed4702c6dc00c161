import { getAssignedTeam } from "@/components/AssignedTeamCard";
import { EditAssignedTeam } from "@/components/EditAssignedTeam";
import { navigateBack, type ParamsOf, useParams } from "@/navigation/routes";

const nobody: string[] = [];

/** Chooses the members for whatever has opened it: they go back there, and nowhere else. */
export function AssignedTeam() {
	const {
		initialAssignedUserIds = nobody,
		work,
		setAssignedTeam,
	}: Partial<ParamsOf<"AssignedTeam">> = useParams("AssignedTeam");
	return (
		<EditAssignedTeam
			initialAssignedUserIds={initialAssignedUserIds}
			work={work}
			onSubmit={async (users, editFuture) => setAssignedTeam?.(getAssignedTeam(users), editFuture)}
			onSubmitSuccess={navigateBack}
		/>
	);
}
