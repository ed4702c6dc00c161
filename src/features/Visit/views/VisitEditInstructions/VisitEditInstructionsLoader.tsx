import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { useParams } from "@/navigation/routes";
import { messages } from "./messages";
import { useVisitInstructionsQuery } from "./useVisitInstructionsQuery";
import { VisitEditInstructions } from "./VisitEditInstructions";

/** Uses the cached visit, which its own screen has usually loaded. */
export const VisitEditInstructionsLoader = needsParams(["visitId"], () => {
	const { formatMessage } = useIntl();
	const { visitId } = useParams("VisitEditInstructions");
	const query = useVisitInstructionsQuery(visitId);
	const { record, isLoading, problem } = useRecordScreen({
		id: visitId,
		record: query.data?.visit,
		...query,
	});
	useModalTitle(
		formatMessage(record?.instructions ? messages.editInstructions : messages.addInstructions),
	);
	if (!record) return <LoadAndError loading={isLoading} {...problem} />;
	return <VisitEditInstructions initialVisit={record} />;
});
