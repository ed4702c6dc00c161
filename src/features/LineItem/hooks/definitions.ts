import type { DocumentNode, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useQuotePermissions } from "@/modules/CreateSources";
import {
	JOB_CREATE_LINE_ITEM,
	JOB_DELETE_LINE_ITEMS,
	JOB_EDIT_LINE_ITEM,
	JOB_LINES,
} from "../utils/jobLineItems";
import { type LineItemAttributes, sentAttributes } from "../utils/sentAttributes";
import { WorkObjectEnum } from "../utils/vocabulary";
import * as invoice from "./invoiceDocuments";
import * as quote from "./quoteDocuments";
import * as request from "./requestDocuments";
import * as visit from "./visitDocuments";

/** What all of these mutations return; the work object's field depends on its type. */
export interface LineItemsAnswer {
	data: { userErrors: { path: string[]; message: string }[] } | null;
}
/** A work object with its lines, as the mutations return it. */
interface LinesAnswer {
	[workObject: string]: { allLines: { nodes: StoredLine[] } } | null;
}

interface StoredLine {
	id: string;
	name: string;
	description?: string | null;
	quantity?: number;
	/** Only for users who may see prices. */
	unitPrice?: number;
}

/** Whether the service created this line from what was sent: a colleague may have added one of the same name. */
export const isLineFrom = (
	{ name, description, quantity = 1, unitPrice = 0 }: LineItemAttributes,
	line: StoredLine,
): boolean =>
	line.name.trim() === name.trim() &&
	(line.description ?? "").trim() === (description ?? "").trim() &&
	Math.abs((line.quantity ?? quantity) - quantity) < 0.01 &&
	Math.abs((line.unitPrice ?? unitPrice) - unitPrice) < 0.01;

/** For some types, the service expects the lines inside an `input`. */
const documents = {
	[WorkObjectEnum.Job]: {
		id: "jobId",
		hasInput: true,
		create: JOB_CREATE_LINE_ITEM,
		edit: JOB_EDIT_LINE_ITEM,
		remove: JOB_DELETE_LINE_ITEMS,
		lines: JOB_LINES,
	},
	[WorkObjectEnum.Quote]: {
		id: "quoteId",
		hasInput: false,
		create: quote.QUOTE_LINE_ITEM_CREATE,
		edit: quote.QUOTE_LINE_ITEM_EDIT,
		remove: quote.QUOTE_LINE_ITEM_DELETE,
		lines: quote.QUOTE_LINES,
	},
	[WorkObjectEnum.Invoice]: {
		id: "invoiceId",
		hasInput: true,
		create: invoice.INVOICE_LINE_ITEM_CREATE,
		edit: invoice.INVOICE_LINE_ITEM_EDIT,
		remove: invoice.INVOICE_LINE_ITEM_DELETE,
		lines: invoice.INVOICE_LINES,
	},
	[WorkObjectEnum.Visit]: {
		id: "visitId",
		hasInput: true,
		create: visit.VISIT_LINE_ITEM_CREATE,
		edit: visit.VISIT_EDIT_LINE_ITEMS,
		remove: visit.VISIT_DELETE_LINE_ITEMS,
		lines: visit.VISIT_LINES,
	},
	[WorkObjectEnum.Request]: {
		id: "requestId",
		hasInput: false,
		create: request.REQUEST_LINE_ITEM_CREATE,
		edit: request.REQUEST_LINE_ITEM_EDIT,
		remove: request.REQUEST_LINE_ITEM_DELETE,
		lines: request.REQUEST_LINES,
	},
};

/** A document of any type; a test checks that the variables match it. */
type AnyDocument<Answer> = TypedDocumentNode<Answer, OperationVariables>;

interface MutationDefinition<Change> {
	mutation: AnyDocument<LineItemsAnswer>;
	variablesFor: (change: Change) => OperationVariables;
	__type: WorkObjectEnum;
}

/** What the user may see of the work object. Each document gets only the variables that it declares. */
function useVisible() {
	const { showPricing, readRequests, readJobs } = useQuotePermissions();
	return { canViewPricing: showPricing, canViewRequests: readRequests, canViewJobs: readJobs };
}

function useDefinition<Change extends { workObjectId: string }>(
	kind: WorkObjectEnum,
	change: "create" | "edit" | "remove",
	fieldsOf: (change: Change) => object,
): MutationDefinition<Change> {
	const visible = useVisible();
	const found = documents[kind];
	if (!found) throw new Error(`Unhandled WorkObjectType: ${kind}`);
	return {
		mutation: found[change] as DocumentNode,
		variablesFor: (sent) => {
			const fields = fieldsOf(sent);
			const lines = found.hasInput ? { input: fields } : fields;
			return { [found.id]: sent.workObjectId, ...lines, ...visible };
		},
		__type: kind,
	};
}

interface Creation {
	workObjectId: string;
	/** The attributes of one line, or of several at once. */
	attributes: LineItemAttributes | LineItemAttributes[];
}

export function useCreateLineItemMutationDefinition(kind: WorkObjectEnum) {
	const rights = useQuotePermissions();
	return useDefinition(kind, "create", ({ attributes }: Creation) => ({
		lineItems: [attributes].flat().map((line) => sentAttributes(kind, "create", line, rights)),
	}));
}

interface Change {
	workObjectId: string;
	attributes: Partial<LineItemAttributes> & { lineItemId: string };
}

export function useEditLineItemMutationDefinition(kind: WorkObjectEnum) {
	const rights = useQuotePermissions();
	return useDefinition(kind, "edit", ({ attributes }: Change) => {
		const { lineItemId } = attributes;
		return { lineItems: [{ ...sentAttributes(kind, "edit", attributes, rights), lineItemId }] };
	});
}

interface Removal {
	workObjectId: string;
	lineItemId: string;
}

export const useDeleteLineItemMutationDefinition = (kind: WorkObjectEnum) =>
	useDefinition(kind, "remove", ({ lineItemId }: Removal) => ({ lineItemIds: [lineItemId] }));

export function useLinesQuery(kind: WorkObjectEnum, id: string) {
	const query = documents[kind].lines as DocumentNode as AnyDocument<LinesAnswer>;
	return { query, variables: { id, ...useVisible() } };
}
