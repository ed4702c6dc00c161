import { useFormContext, useWatch } from "react-hook-form";
import { AssignedTeamCard } from "@/components/AssignedTeamCard";
import { ASSIGNED_TEAM_ROUTE, open } from "@/navigation/routes";
import type { VisitCreateValues } from "./VisitCreate";

export function NewVisitAssignedTeam() {
	const { getValues, setValue } = useFormContext<VisitCreateValues>();
	const team = useWatch<VisitCreateValues, "assignments">({ name: "assignments" }) ?? [];

	function openTeamSelection(): void {
		const assignedUsers = getValues("assignments") ?? [];
		open(ASSIGNED_TEAM_ROUTE, {
			initialAssignedUserIds: assignedUsers.map(({ id }) => id),
			setAssignedTeam: (newTeam) => setValue("assignments", newTeam, { shouldDirty: true }),
		});
	}
	return <AssignedTeamCard team={team} onPressEdit={openTeamSelection} />;
}
