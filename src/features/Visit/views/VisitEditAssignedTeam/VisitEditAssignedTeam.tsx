import { useIntl } from "react-intl";
import { EditAssignedTeam, messages } from "@/components/EditAssignedTeam";
import { LoadAndError, type LoadAndErrorProps } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { navigateBack, useParams } from "@/navigation/routes";
import { useFreshVisit, useVisitQuery, type Visit } from "../../hooks";
import { useVisitEditAssignedUsers } from "./useVisitEditAssignedUsers";

export const VisitEditAssignedTeam = needsParams(["visitId"], () => {
	const { visitId } = useParams("VisitEditAssignedTeam");
	const query = useVisitQuery(visitId);
	const { record, isLoading, problem } = useRecordScreen({
		id: visitId,
		record: query.data?.visit,
		...query,
	});
	if (!record) return <TeamPlaceholder loading={isLoading} {...problem} />;
	// Other users change the team all day, so the cached one can't be edited until the query has finished.
	return <TeamForm visit={record} loading={query.loading} />;
});

/** Has the title of the form that it stands for. */
function TeamPlaceholder(props: LoadAndErrorProps) {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.assignedTeamTitle));
	return <LoadAndError {...props} />;
}

function TeamForm({ visit, loading }: { visit: Visit; loading: boolean }) {
	const { handleSubmit } = useVisitEditAssignedUsers(visit);
	const fetchVisit = useFreshVisit(visit.id);

	async function fetchTeam() {
		const newestVisit = await fetchVisit();
		return newestVisit?.assignedUsers.nodes;
	}
	return (
		<EditAssignedTeam
			initialAssignedUserIds={visit.assignedUsers.nodes.map(({ id }) => id)}
			loading={loading}
			savedRecord={{ id: visit.id, fetchTeam }}
			onSubmit={handleSubmit}
			onSubmitSuccess={navigateBack}
		/>
	);
}
