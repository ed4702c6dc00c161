import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { useParams } from "@/navigation/routes";
import { messages } from "./messages";
import { useVisitInstructionsQuery } from "./useVisitInstructionsQuery";
import { VisitEditInstructions } from "./VisitEditInstructions";

/** The visit as the phone holds it, which its own screen has fetched as a rule. */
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
