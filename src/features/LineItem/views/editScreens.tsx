import { needsParams } from "@/components/NeedsParams";
import { useParams } from "@/navigation/routes";
import { WorkObjectEnum } from "../utils/vocabulary";
import { SavedLineItemUpsert } from "./SavedLineItemUpsert";

export const JobEditLineItemUpsert = needsParams(["jobId"], () => {
	const { jobId, ...form } = useParams("JobEditLineItemUpsert");
	return <SavedLineItemUpsert {...form} workObjectType={WorkObjectEnum.Job} workObjectId={jobId} />;
});

export const QuoteEditLineItemUpsert = needsParams(["quoteId"], () => {
	const { quoteId, hasSignature, ...form } = useParams("QuoteEditLineItemUpsert");
	return (
		<SavedLineItemUpsert
			{...form}
			workObjectType={WorkObjectEnum.Quote}
			workObjectId={quoteId}
			hasQuoteSignature={hasSignature}
		/>
	);
});

export const VisitEditLineItemUpsert = needsParams(["visitId"], () => {
	const { visitId, ...form } = useParams("VisitEditLineItemUpsert");
	return (
		<SavedLineItemUpsert {...form} workObjectType={WorkObjectEnum.Visit} workObjectId={visitId} />
	);
});

export const RequestEditLineItemUpsert = needsParams(["requestId"], () => {
	const { requestId, ...form } = useParams("RequestEditLineItemUpsert");
	return (
		<SavedLineItemUpsert
			{...form}
			workObjectType={WorkObjectEnum.Request}
			workObjectId={requestId}
		/>
	);
});
