import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { navigateBack, useParams } from "@/navigation/routes";
import { useQuoteEditDeposit, useQuoteQuery } from "../../hooks";
import { DepositEdit } from "./DepositEdit";
import { messages } from "./messages";

/** Edits the deposit of a saved quote, which is usually in the cache. */
export const DepositEditLoader = needsParams(["quoteId"], () => {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.depositEdit));
	const { quoteId, hasQuoteSignature } = useParams("QuoteDepositEdit");
	const [handleSave] = useQuoteEditDeposit(quoteId);
	const query = useQuoteQuery(quoteId, "cache-first");
	const { record, isLoading, problem } = useRecordScreen({
		id: quoteId,
		record: query.data?.quote,
		...query,
	});
	if (!record) return <LoadAndError loading={isLoading} {...problem} />;
	return (
		<DepositEdit
			record={quoteId}
			depositDefinition={record.deposit}
			quoteTotal={record.amounts?.total ?? 0}
			onSave={(deposit) => handleSave(deposit)()}
			onBack={navigateBack}
			hasQuoteSignature={hasQuoteSignature}
		/>
	);
});
