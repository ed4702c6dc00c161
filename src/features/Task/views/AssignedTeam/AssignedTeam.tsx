import { type RouteProp, useRoute } from "@react-navigation/native";
import { getAssignedTeam } from "@/components/AssignedTeamCard";
import { EditAssignedTeam } from "@/components/EditAssignedTeam";
import { navigateBack, type RouteParams } from "@/navigation/routes";

const nobody: string[] = [];

/** Chooses the members for whatever has opened it: they go back there, and nowhere else. */
export function AssignedTeam() {
	const { params } = useRoute<RouteProp<{ AssignedTeam: RouteParams["AssignedTeam"] }>>();
	const { initialAssignedUserIds = nobody, work, setAssignedTeam } = params ?? {};
	return (
		<EditAssignedTeam
			initialAssignedUserIds={initialAssignedUserIds}
			work={work}
			onSubmit={async (users, editFuture) => setAssignedTeam?.(getAssignedTeam(users), editFuture)}
			onSubmitSuccess={navigateBack}
		/>
	);
}
