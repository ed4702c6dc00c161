import { type RouteProp, useRoute } from "@react-navigation/native";
import { getAssignedTeam } from "@/components/AssignedTeamCard";
import { EditAssignedTeam } from "@/components/EditAssignedTeam";
import { navigateBack, type RouteParams } from "@/navigation/routes";

const nobody: string[] = [];

/** Chooses the members for a form that is still being filled in: they go back to it, and nowhere else. */
export function AssignedTeam() {
	const { params } = useRoute<RouteProp<{ AssignedTeam: RouteParams["AssignedTeam"] }>>();
	const { initialAssignedUserIds = nobody, setAssignedTeam } = params ?? {};
	return (
		<EditAssignedTeam
			initialAssignedUserIds={initialAssignedUserIds}
			onSubmit={async (users, editFuture) => setAssignedTeam?.(getAssignedTeam(users), editFuture)}
			onSubmitSuccess={navigateBack}
		/>
	);
}
