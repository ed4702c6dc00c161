import type { DiscountOptions, PreviousDiscount } from "@/components/DiscountUpsert";
import type { RouteName } from "@/navigation/routes";
import type { SelectionHandler } from "./components/LineItemSelector";
import type { EditableLineItem } from "./components/LineItemUpsert";
import type { UnsavedLineItem } from "./utils/buildUnsavedLineItem";
import type { InvoiceLineItem } from "./utils/invoiceCreate";
import type { LineItemUpsertEnum } from "./utils/vocabulary";

interface LineItemFormParams {
	/** The line to edit, or the picked product as a line. */
	lineItem?: EditableLineItem;
	lineItemUpsertType: LineItemUpsertEnum;
	/** The name of a new line. */
	searchTerm?: string;
	/** Set if other products are selected in the product list, so that it isn't closed by the save. */
	returnsToList?: boolean;
}

/** Takes a function, not a list: the list may have changed since the line's form opened. */
export type SetLineItems<Item> = (change: (current: Item[]) => Item[]) => void;

interface LineItemListParams<Item> extends Omit<LineItemFormParams, "lineItemUpsertType"> {
	lineItemUpsertType?: LineItemUpsertEnum;
	/** From the form that creates the work object. */
	setLineItems: SetLineItems<Item>;
}

/** For a form that keeps its own list. */
interface UnsavedLineItemParams extends LineItemFormParams {
	handleSubmit: (lineItem: UnsavedLineItem, lineItemUpsertType: LineItemUpsertEnum) => unknown;
	/** Only for a line that is edited. */
	handleRemove?: () => unknown;
	/** A line of a quote's option set, which says what the client may choose. */
	isOption?: boolean;
}

declare module "@/navigation/routes/params" {
	interface RouteParams {
		LineItemSelector: {
			/** The form that opens for a single choice or a new line. */
			postSelectRoute: RouteName;
			postSelectRouteParams?: object;
			/** Handles a choice; if it returns undefined, the picker does. */
			handleSelection?: SelectionHandler;
			showImages?: boolean;
			/** Lets several be chosen at once. */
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
		QuoteCreateLineItemUpsert: UnsavedLineItemParams;
		RequestCreateLineItemUpsert: UnsavedLineItemParams;
		InvoiceCreateLineItemUpsert: LineItemListParams<InvoiceLineItem> & {
			addLineItemCallback?: (lineItemUpsertType: LineItemUpsertEnum) => void;
		};
		JobCreateLineItemUpsert: LineItemListParams<UnsavedLineItem>;
		QuoteDiscountEdit: {
			record?: string;
			workObjectSubtotal: number;
			previousDiscountOptions?: PreviousDiscount;
			/** The form awaits either, and stays open if it fails. */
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
