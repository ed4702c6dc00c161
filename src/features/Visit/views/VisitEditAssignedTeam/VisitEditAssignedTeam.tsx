import { useRoute } from "@react-navigation/native";
import { useIntl } from "react-intl";
import { EditAssignedTeam, messages } from "@/components/EditAssignedTeam";
import { LoadAndError, type LoadAndErrorProps } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { navigateBack, type ParamsOf } from "@/navigation/routes";
import { useVisitQuery, type Visit } from "../../hooks";
import { useVisitEditAssignedUsers } from "./useVisitEditAssignedUsers";

/** Who does a visit. */
export const VisitEditAssignedTeam = needsParams(["visitId"], () => {
	const { visitId } = useRoute().params as ParamsOf<"VisitEditAssignedTeam">;
	const query = useVisitQuery(visitId);
	const { record, isLoading, problem } = useRecordScreen({
		id: visitId,
		record: query.data?.visit,
		...query,
	});
	return record ? <Team visit={record} /> : <Waiting loading={isLoading} {...problem} />;
});

function Waiting(props: LoadAndErrorProps) {
	useModalTitle(useIntl().formatMessage(messages.assignedTeamTitle));
	return <LoadAndError {...props} />;
}

/** Begins with the team as it is when the screen opens; whatever is fetched later, the choice stays. */
function Team({ visit }: { visit: Visit }) {
	const { handleSubmit } = useVisitEditAssignedUsers(visit);
	return (
		<EditAssignedTeam
			initialAssignedUserIds={visit.assignedUsers.nodes.map(({ id }) => id)}
			onSubmit={handleSubmit}
			onSubmitSuccess={navigateBack}
		/>
	);
}
