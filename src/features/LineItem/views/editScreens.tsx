import { useLineItemParams } from "../hooks/useLineItemParams";
import { WorkObjectEnum } from "../utils/vocabulary";
import { SavedLineItemUpsert } from "./SavedLineItemUpsert";

export function JobEditLineItemUpsert() {
	const { jobId, ...form } = useLineItemParams<"JobEditLineItemUpsert">();
	return <SavedLineItemUpsert {...form} workObjectType={WorkObjectEnum.Job} workObjectId={jobId} />;
}

export function QuoteEditLineItemUpsert() {
	const { quoteId, hasSignature, ...form } = useLineItemParams<"QuoteEditLineItemUpsert">();
	return (
		<SavedLineItemUpsert
			{...form}
			workObjectType={WorkObjectEnum.Quote}
			workObjectId={quoteId}
			hasQuoteSignature={hasSignature}
		/>
	);
}

export function VisitEditLineItemUpsert() {
	const { visitId, ...form } = useLineItemParams<"VisitEditLineItemUpsert">();
	return (
		<SavedLineItemUpsert {...form} workObjectType={WorkObjectEnum.Visit} workObjectId={visitId} />
	);
}

export function RequestEditLineItemUpsert() {
	const { requestId, ...form } = useLineItemParams<"RequestEditLineItemUpsert">();
	return (
		<SavedLineItemUpsert
			{...form}
			workObjectType={WorkObjectEnum.Request}
			workObjectId={requestId}
		/>
	);
}
