import type { ProductsAndServicesCategory } from "@/graphql/enums";
import { WorkObjectEnum } from "./vocabulary";

/** All fields of a line item. Each type of work object accepts some of them. */
export interface LineItemAttributes {
	name: string;
	description?: string | null;
	quantity?: number;
	unitPrice?: number;
	/** What the business pays for it. */
	unitCost?: number | null;
	category?: ProductsAndServicesCategory;
	taxable?: boolean | null;
	date?: string | null;
	image?: {
		id?: string | null;
		contentType: string;
		fileName: string;
		fileSize: number;
		s3Key: string;
		fileableType?: string;
		fileableId?: string;
	} | null;
	optional?: boolean | null;
	recommended?: boolean | null;
	textOnly?: boolean | null;
	quoteLineItemId?: string | null;
	productOrServiceId?: string | null;
	saveToProductsAndServices?: boolean;
}
type FieldName = keyof LineItemAttributes;

const commonFields: FieldName[] = [
	"name",
	"description",
	"quantity",
	"unitPrice",
	"date",
	"quoteLineItemId",
];
const newLineFields: FieldName[] = [
	...commonFields,
	"category",
	"taxable",
	"saveToProductsAndServices",
];
const editedLineFields: FieldName[] = [...commonFields, "category", "taxable", "image"];

/** The fields that the service accepts for each type of work object. It refuses a line item with any other. */
const acceptedFields: Record<WorkObjectEnum, { create: FieldName[]; edit: FieldName[] }> = {
	[WorkObjectEnum.Job]: {
		create: [...newLineFields, "unitCost"],
		edit: [...editedLineFields, "unitCost"],
	},
	[WorkObjectEnum.Quote]: {
		create: [...newLineFields, "unitCost", "image", "optional", "recommended", "textOnly"],
		edit: [...editedLineFields, "unitCost", "optional", "recommended"],
	},
	[WorkObjectEnum.Invoice]: { create: newLineFields, edit: editedLineFields },
	[WorkObjectEnum.Visit]: {
		create: [...newLineFields, "unitCost"],
		edit: [...commonFields, "unitCost", "image"],
	},
	[WorkObjectEnum.Request]: {
		create: [...newLineFields, "unitCost", "image", "productOrServiceId"],
		edit: [...editedLineFields, "unitCost"],
	},
};

interface QuoteMarginPermission {
	/** Only users who may change a quote's margins send what its line items cost the business. */
	canEditQuoteMargins: boolean;
}

/** A line item as the service expects it for this type of work object. */
export function selectAcceptedAttributes(
	workObjectType: WorkObjectEnum,
	change: "create" | "edit",
	attributes: Partial<LineItemAttributes>,
	{ canEditQuoteMargins }: QuoteMarginPermission = { canEditQuoteMargins: false },
): LineItemAttributes {
	const canSendUnitCost = workObjectType !== WorkObjectEnum.Quote || canEditQuoteMargins;
	const fieldNames = acceptedFields[workObjectType][change].filter(
		(name) => attributes[name] !== undefined && (name !== "unitCost" || canSendUnitCost),
	);
	const fields = fieldNames.map((name) => [name, attributes[name]]);
	return Object.fromEntries(fields) as LineItemAttributes;
}
