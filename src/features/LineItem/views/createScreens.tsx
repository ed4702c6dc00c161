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
import { buildNewLineItem, LineItemListOperations } from "../utils/invoiceCreate";
import { LineItemUpsertEnum, WorkObjectEnum } from "../utils/vocabulary";

/** A line of an unsaved quote or request: the form that creates it keeps the list. */
function HandedBackLineItemUpsert({ workObjectType }: { workObjectType: WorkObjectEnum }) {
	const { handleSubmit, handleRemove, ...form } = useParams("QuoteCreateLineItemUpsert");
	const { lineItemUpsertType } = form;
	useLineItemHeader(lineItemUpsertType);
	const { advancedQuoting } = useQuotePermissions();
	const keepAsProduct = useSaveAsProduct();
	return (
		<LineItemUpsert
			{...form}
			workObjectType={workObjectType}
			isWorkObjectCreation
			showAdvancedLineItems={advancedQuoting}
			handleSubmit={async (values) => {
				keepAsProduct(values);
				handleSubmit(buildUnsavedLineItem(values), lineItemUpsertType);
			}}
			handleRemove={handleRemove && (async () => handleRemove())}
		/>
	);
}

export const QuoteCreateLineItemUpsert = needsParams(["handleSubmit"], () => (
	<HandedBackLineItemUpsert workObjectType={WorkObjectEnum.Quote} />
));
export const RequestCreateLineItemUpsert = needsParams(["handleSubmit"], () => (
	<HandedBackLineItemUpsert workObjectType={WorkObjectEnum.Request} />
));

/** Changes the current list. */
function useListed<Item extends { id: string }>(
	lineItem: EditableLineItem | undefined,
	setLineItems: SetLineItems<Item>,
	build: (values: SubmittedLineItem, id: string) => Item,
) {
	const keepAsProduct = useSaveAsProduct();
	return {
		async handleSubmit(values: SubmittedLineItem) {
			const item = build(values, lineItem?.id || randomUUID());
			keepAsProduct(values);
			setLineItems((current) =>
				lineItem?.id
					? LineItemListOperations.replace(current, item)
					: LineItemListOperations.append(current, item),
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
		...form
	} = useParams("InvoiceCreateLineItemUpsert");
	useLineItemHeader(lineItemUpsertType);
	const listed = useListed(form.lineItem, setLineItems, (values, id) => {
		const { quantity, unitPrice, cost } = buildUnsavedLineItem(values);
		const taxable = values.taxable ?? undefined;
		// Copied from the edited line, since the form's values don't include it.
		const jobLineItemId = form.lineItem?.jobLineItemId;
		return buildNewLineItem({ ...values, quantity, unitPrice, cost, taxable, jobLineItemId }, id);
	});
	return (
		<LineItemUpsert
			{...form}
			lineItemUpsertType={lineItemUpsertType}
			workObjectType={WorkObjectEnum.Invoice}
			isInvoice
			handleSubmit={async (values) => {
				await listed.handleSubmit(values);
				addLineItemCallback?.(lineItemUpsertType);
			}}
			handleRemove={listed.handleRemove}
		/>
	);
});

export const JobCreateLineItemUpsert = needsParams(["setLineItems"], () => {
	const {
		setLineItems,
		lineItemUpsertType = LineItemUpsertEnum.Edit,
		...form
	} = useParams("JobCreateLineItemUpsert");
	useLineItemHeader(lineItemUpsertType);
	const listed = useListed(form.lineItem, setLineItems, buildUnsavedLineItem);
	return (
		<LineItemUpsert
			{...form}
			{...listed}
			lineItemUpsertType={lineItemUpsertType}
			workObjectType={WorkObjectEnum.Job}
			isWorkObjectCreation
		/>
	);
});
