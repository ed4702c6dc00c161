import { needsParams } from "@/components/NeedsParams";
import { useQuotePermissions } from "@/modules/CreateSources";
import { useParams } from "@/navigation/routes";
import { randomUUID } from "@/platform/uuid";
import {
	type EditableLineItem,
	LineItemUpsert,
	type SubmittedLineItem,
} from "../components/LineItemUpsert";
import { useLineItemHeader } from "../hooks/useLineItemHeader";
import { useSaveAsProduct } from "../hooks/useSaveAsProduct";
import type { SetLineItems } from "../params";
import { buildUnsavedLineItem } from "../utils/buildUnsavedLineItem";
import { buildNewLineItem } from "../utils/invoiceCreate";
import { LineItemListOperations } from "../utils/lineItemListOperations";
import { LineItemUpsertEnum, WorkObjectEnum } from "../utils/vocabulary";

/** A line item of an unsaved quote or request, whose form gets the result. */
function UnsavedLineItemUpsert({ workObjectType }: { workObjectType: WorkObjectEnum }) {
	const { handleSubmit, handleRemove, ...formProps } = useParams("QuoteCreateLineItemUpsert");
	const { lineItemUpsertType } = formProps;
	useLineItemHeader(lineItemUpsertType);
	const { advancedQuoting } = useQuotePermissions();
	const saveAsProduct = useSaveAsProduct();
	return (
		<LineItemUpsert
			{...formProps}
			workObjectType={workObjectType}
			isWorkObjectCreation
			showAdvancedLineItems={advancedQuoting}
			handleSubmit={async (values) => {
				saveAsProduct(values);
				handleSubmit(buildUnsavedLineItem(values), lineItemUpsertType);
			}}
			handleRemove={handleRemove && (async () => handleRemove())}
		/>
	);
}

export const QuoteCreateLineItemUpsert = needsParams(["handleSubmit"], () => (
	<UnsavedLineItemUpsert workObjectType={WorkObjectEnum.Quote} />
));
export const RequestCreateLineItemUpsert = needsParams(["handleSubmit"], () => (
	<UnsavedLineItemUpsert workObjectType={WorkObjectEnum.Request} />
));

/** The form's handlers for a line item in the list of an unsaved invoice or job. */
function useListHandlers<Item extends { id: string }>(
	lineItem: EditableLineItem | undefined,
	setLineItems: SetLineItems<Item>,
	toListItem: (values: SubmittedLineItem, id: string) => Item,
) {
	const saveAsProduct = useSaveAsProduct();
	return {
		async handleSubmit(values: SubmittedLineItem) {
			const isNew = !lineItem?.id;
			const item = toListItem(values, lineItem?.id || randomUUID());
			saveAsProduct(values);
			setLineItems((current) =>
				isNew
					? LineItemListOperations.append(current, item)
					: LineItemListOperations.replace(current, item),
			);
		},
		async handleRemove() {
			const id = lineItem?.id;
			if (id) setLineItems((current) => LineItemListOperations.remove(current, id));
		},
	};
}

export const InvoiceCreateLineItemUpsert = needsParams(["setLineItems"], () => {
	const {
		setLineItems,
		addLineItemCallback,
		lineItemUpsertType = LineItemUpsertEnum.Edit,
		...formProps
	} = useParams("InvoiceCreateLineItemUpsert");
	useLineItemHeader(lineItemUpsertType);
	const listHandlers = useListHandlers(formProps.lineItem, setLineItems, (values, id) => {
		const { quantity, unitPrice, cost } = buildUnsavedLineItem(values);
		const taxable = values.taxable ?? undefined;
		// Copied from the edited line, since the form's values don't include it.
		const jobLineItemId = formProps.lineItem?.jobLineItemId;
		return buildNewLineItem({ ...values, quantity, unitPrice, cost, taxable, jobLineItemId }, id);
	});
	return (
		<LineItemUpsert
			{...formProps}
			lineItemUpsertType={lineItemUpsertType}
			workObjectType={WorkObjectEnum.Invoice}
			isInvoice
			handleSubmit={async (values) => {
				await listHandlers.handleSubmit(values);
				addLineItemCallback?.(lineItemUpsertType);
			}}
			handleRemove={listHandlers.handleRemove}
		/>
	);
});

export const JobCreateLineItemUpsert = needsParams(["setLineItems"], () => {
	const {
		setLineItems,
		lineItemUpsertType = LineItemUpsertEnum.Edit,
		...formProps
	} = useParams("JobCreateLineItemUpsert");
	useLineItemHeader(lineItemUpsertType);
	const listHandlers = useListHandlers(formProps.lineItem, setLineItems, buildUnsavedLineItem);
	return (
		<LineItemUpsert
			{...formProps}
			{...listHandlers}
			lineItemUpsertType={lineItemUpsertType}
			workObjectType={WorkObjectEnum.Job}
			isWorkObjectCreation
		/>
	);
});
