import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { useParams } from "@/navigation/routes";
import { useQuoteQuery } from "../../hooks";
import { messages } from "./messages";
import { RequestedChangesEdit } from "./RequestedChangesEdit";

/** Lists all changes that the client has requested. The quote is usually in the cache. */
export const RequestedChangesEditLoader = needsParams(["quoteId"], () => {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.headerTitle));
	const { quoteId } = useParams("RequestedChanges");
	const query = useQuoteQuery(quoteId, "cache-first");
	const { record, isLoading, problem } = useRecordScreen({
		id: quoteId,
		record: query.data?.quote,
		...query,
	});
	return (
		<>
			<LoadAndError loading={isLoading} {...problem} />
			{record ? (
				<RequestedChangesEdit
					requestedChanges={record.requestedChanges.nodes}
					transitionedAt={record.transitionedAt}
				/>
			) : null}
		</>
	);
});
