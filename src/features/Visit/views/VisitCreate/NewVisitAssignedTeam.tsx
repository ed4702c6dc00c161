import { useFormContext, useWatch } from "react-hook-form";
import { AssignedTeamCard } from "@/components/AssignedTeamCard";
import { ASSIGNED_TEAM_ROUTE, open } from "@/navigation/routes";
import type { VisitCreateValues } from "./VisitCreate";

export function NewVisitAssignedTeam() {
	const { getValues, setValue } = useFormContext<VisitCreateValues>();
	const team = useWatch<VisitCreateValues, "assignments">({ name: "assignments" }) ?? [];
	return (
		<AssignedTeamCard
			team={team}
			onPressEdit={() =>
				open(ASSIGNED_TEAM_ROUTE, {
					initialAssignedUserIds: (getValues("assignments") ?? []).map(({ id }) => id),
					setAssignedTeam: (next) => setValue("assignments", next, { shouldDirty: true }),
				})
			}
		/>
	);
}
