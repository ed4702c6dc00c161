import { useQuotePermissions } from "@/modules/CreateSources";
import {
	type EditableLineItem,
	type ImageAttributes,
	LineItemUpsert,
} from "../components/LineItemUpsert";
import { useLineItemDelete, useLineItemUpsert } from "../hooks";
import { useLineItemHeader } from "../hooks/useLineItemHeader";
import { type LineItemUpsertEnum, WorkObjectEnum } from "../utils/vocabulary";

interface SavedLineItemUpsertProps {
	workObjectType: WorkObjectEnum;
	workObjectId: string;
	lineItem?: EditableLineItem;
	lineItemUpsertType: LineItemUpsertEnum;
	searchTerm?: string;
	hasProgressInvoice?: boolean;
	hasQuoteSignature?: () => Promise<boolean>;
	bannerWarning?: string;
}

/** A line of a stored work object. */
export function SavedLineItemUpsert({ workObjectId, ...form }: SavedLineItemUpsertProps) {
	const { workObjectType, lineItem, lineItemUpsertType } = form;
	useLineItemHeader(lineItemUpsertType);
	const { advancedQuoting } = useQuotePermissions();
	const { handleSubmit } = useLineItemUpsert({
		lineItem,
		lineItemUpsertType,
		workObjectId,
		workObjectType,
	});
	const { handleRemove } = useLineItemDelete({ lineItem, workObjectId, workObjectType });
	const hasChoices =
		workObjectType === WorkObjectEnum.Quote || workObjectType === WorkObjectEnum.Request;
	return (
		<LineItemUpsert
			{...form}
			isInvoice={workObjectType === WorkObjectEnum.Invoice}
			showAdvancedLineItems={hasChoices && advancedQuoting}
			handleSubmit={(values, changed) =>
				handleSubmit({ ...values, image: values.image as ImageAttributes | undefined }, changed)
			}
			handleRemove={handleRemove}
		/>
	);
}
