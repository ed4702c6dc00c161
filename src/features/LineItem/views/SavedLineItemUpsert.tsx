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

/** A line item of a saved work object. */
export function SavedLineItemUpsert({ workObjectId, ...formProps }: SavedLineItemUpsertProps) {
	const { workObjectType, lineItem, lineItemUpsertType } = formProps;
	useLineItemHeader(lineItemUpsertType);
	const { advancedQuoting } = useQuotePermissions();
	const { handleSubmit } = useLineItemUpsert({
		lineItem,
		lineItemUpsertType,
		workObjectId,
		workObjectType,
	});
	const { handleRemove } = useLineItemDelete({ lineItem, workObjectId, workObjectType });
	const canHaveOptionalItems =
		workObjectType === WorkObjectEnum.Quote || workObjectType === WorkObjectEnum.Request;
	return (
		<LineItemUpsert
			{...formProps}
			isInvoice={workObjectType === WorkObjectEnum.Invoice}
			showAdvancedLineItems={canHaveOptionalItems && advancedQuoting}
			handleSubmit={(values, changedFields) => {
				// For a saved work object, the form submits images only in this format.
				const image = values.image as ImageAttributes | undefined;
				return handleSubmit({ ...values, image }, changedFields);
			}}
			handleRemove={handleRemove}
		/>
	);
}
