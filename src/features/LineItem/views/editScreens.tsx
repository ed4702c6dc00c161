import { needsParams } from "@/components/NeedsParams";
import { useParams } from "@/navigation/routes";
import { WorkObjectEnum } from "../utils/vocabulary";
import { SavedLineItemUpsert } from "./SavedLineItemUpsert";

export const JobEditLineItemUpsert = needsParams(["jobId"], () => {
	const { jobId, ...formProps } = useParams("JobEditLineItemUpsert");
	return (
		<SavedLineItemUpsert {...formProps} workObjectType={WorkObjectEnum.Job} workObjectId={jobId} />
	);
});

export const QuoteEditLineItemUpsert = needsParams(["quoteId"], () => {
	const { quoteId, hasSignature, ...formProps } = useParams("QuoteEditLineItemUpsert");
	return (
		<SavedLineItemUpsert
			{...formProps}
			workObjectType={WorkObjectEnum.Quote}
			workObjectId={quoteId}
			hasQuoteSignature={hasSignature}
		/>
	);
});

export const VisitEditLineItemUpsert = needsParams(["visitId"], () => {
	const { visitId, ...formProps } = useParams("VisitEditLineItemUpsert");
	return (
		<SavedLineItemUpsert
			{...formProps}
			workObjectType={WorkObjectEnum.Visit}
			workObjectId={visitId}
		/>
	);
});

export const RequestEditLineItemUpsert = needsParams(["requestId"], () => {
	const { requestId, ...formProps } = useParams("RequestEditLineItemUpsert");
	return (
		<SavedLineItemUpsert
			{...formProps}
			workObjectType={WorkObjectEnum.Request}
			workObjectId={requestId}
		/>
	);
});
