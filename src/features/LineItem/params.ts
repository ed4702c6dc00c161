import type { DiscountOptions, PreviousDiscount } from "@/components/DiscountUpsert";
import type { RouteName } from "@/navigation/routes";
import type { SelectionHandler } from "./components/LineItemSelector";
import type { EditableLineItem } from "./components/LineItemUpsert";
import type { UnsavedLineItem } from "./utils/buildUnsavedLineItem";
import type { InvoiceLineItem } from "./utils/invoiceCreate";
import type { LineItemUpsertEnum } from "./utils/vocabulary";

interface LineItemFormParams {
	/** The line item to edit, or the picked product as one. */
	lineItem?: EditableLineItem;
	lineItemUpsertType: LineItemUpsertEnum;
	/** The name of a new line item. */
	searchTerm?: string;
	/** Set if other products are selected in the product list, so that it isn't closed by the save. */
	returnsToList?: boolean;
}

/** Takes a function, not a list, since the list may have changed after the line item's form was opened. */
export type SetLineItems<Item> = (change: (current: Item[]) => Item[]) => void;

/** For the form of a new work object that passes on the function that changes its list. */
interface SetLineItemsParams<Item> extends Omit<LineItemFormParams, "lineItemUpsertType"> {
	lineItemUpsertType?: LineItemUpsertEnum;
	setLineItems: SetLineItems<Item>;
}

/** For the form of a new work object that takes each line item, and changes its list itself. */
interface SubmitLineItemParams extends LineItemFormParams {
	handleSubmit: (lineItem: UnsavedLineItem, lineItemUpsertType: LineItemUpsertEnum) => unknown;
	/** Only for a line item that is edited. */
	handleRemove?: () => unknown;
	/** The line item belongs to a quote's option set, of which the client chooses one. */
	isOption?: boolean;
}

declare module "@/navigation/routes/params" {
	interface RouteParams {
		LineItemSelector: {
			/** The form that opens for a single product or a new line item. */
			postSelectRoute: RouteName;
			postSelectRouteParams?: object;
			/** Adds the selected products. If it returns undefined, the form is opened. */
			handleSelection?: SelectionHandler;
			showImages?: boolean;
			/** Lets the user select several products at once. */
			multiSelect?: { addButtonText: string };
		};
		JobEditLineItemUpsert: LineItemFormParams & { jobId: string; bannerWarning?: string };
		QuoteEditLineItemUpsert: LineItemFormParams & {
			quoteId: string;
			hasSignature?: () => Promise<boolean>;
		};
		InvoiceEditLineItemUpsert: LineItemFormParams & { invoiceId: string };
		VisitEditLineItemUpsert: LineItemFormParams & { visitId: string; bannerWarning?: string };
		RequestEditLineItemUpsert: LineItemFormParams & { requestId: string };
		QuoteCreateLineItemUpsert: SubmitLineItemParams;
		RequestCreateLineItemUpsert: SubmitLineItemParams;
		InvoiceCreateLineItemUpsert: SetLineItemsParams<InvoiceLineItem> & {
			addLineItemCallback?: (lineItemUpsertType: LineItemUpsertEnum) => void;
		};
		JobCreateLineItemUpsert: SetLineItemsParams<UnsavedLineItem>;
		QuoteDiscountEdit: {
			record?: string;
			workObjectSubtotal: number;
			previousDiscountOptions?: PreviousDiscount;
			/** The form awaits this function and `onRemove`, and stays open if one fails. */
			onSubmit: (discount: DiscountOptions) => unknown;
			onRemove: () => unknown;
			hasQuoteSignature?: () => Promise<boolean>;
		};
		InvoiceCreateDiscountEdit: {
			subtotal: number;
			previousDiscountOptions?: PreviousDiscount;
			setDiscountOptions: (discount: DiscountOptions) => void;
		};
	}
}
