import type { DiscountOptions, PreviousDiscount } from "@/components/DiscountUpsert";
import type { RouteName } from "@/navigation/routes";
import type { SelectionHandler } from "./components/LineItemSelector";
import type { EditableLineItem } from "./components/LineItemUpsert";
import type { UnsavedLineItem } from "./utils/buildUnsavedLineItem";
import type { InvoiceLineItem } from "./utils/invoiceCreate";
import type { LineItemUpsertEnum } from "./utils/vocabulary";

interface LineItemFormParams {
	/** The line to edit, or the picked product as one. */
	lineItem?: EditableLineItem;
	lineItemUpsertType: LineItemUpsertEnum;
	/** The name of a new line. */
	searchTerm?: string;
}

/** Takes a change, not a list: the list may have grown since the form of the line opened. */
export type SetLineItems<Item> = (change: (current: Item[]) => Item[]) => void;

interface ListOf<Item> extends Omit<LineItemFormParams, "lineItemUpsertType"> {
	lineItemUpsertType?: LineItemUpsertEnum;
	/** Of the form that creates the work object. */
	setLineItems: SetLineItems<Item>;
}

/** A form that keeps its own list. */
interface HandedBack extends LineItemFormParams {
	handleSubmit: (lineItem: UnsavedLineItem, lineItemUpsertType: LineItemUpsertEnum) => unknown;
	/** Given with a line that is edited. */
	handleRemove?: () => unknown;
	/** One of a quote's option set, which says what the client may choose. */
	isOption?: boolean;
}

declare module "@/navigation/routes/params" {
	interface RouteParams {
		LineItemSelector: {
			/** The form that a single choice and a new line go on to. */
			postSelectRoute: RouteName;
			postSelectRouteParams?: object;
			/** The opener's own way with a choice; answering nothing leaves it to the picker. */
			handleSelection?: SelectionHandler;
			showImages?: boolean;
			/** Lets several be chosen at once. */
			multiSelect?: { addButtonText: string };
		};
		JobEditLineItemUpsert: LineItemFormParams & { jobId: string };
		QuoteEditLineItemUpsert: LineItemFormParams & { quoteId: string; hasSignature?: boolean };
		InvoiceEditLineItemUpsert: LineItemFormParams & { invoiceId: string };
		VisitEditLineItemUpsert: LineItemFormParams & { visitId: string; bannerWarning?: string };
		RequestEditLineItemUpsert: LineItemFormParams & { requestId: string };
		QuoteCreateLineItemUpsert: HandedBack;
		RequestCreateLineItemUpsert: HandedBack;
		InvoiceCreateLineItemUpsert: ListOf<InvoiceLineItem> & {
			addLineItemCallback?: (lineItemUpsertType: LineItemUpsertEnum) => void;
		};
		JobCreateLineItemUpsert: ListOf<UnsavedLineItem>;
		QuoteDiscountEdit: {
			record?: string;
			workObjectSubtotal: number;
			previousDiscountOptions?: PreviousDiscount;
			/** The form waits for either, and stays when it fails. */
			onSubmit: (discount: DiscountOptions) => unknown;
			onRemove: () => unknown;
			hasQuoteSignature?: boolean;
		};
		InvoiceCreateDiscountEdit: {
			subtotal: number;
			previousDiscountOptions?: PreviousDiscount;
			setDiscountOptions: (discount: DiscountOptions) => void;
		};
	}
}
