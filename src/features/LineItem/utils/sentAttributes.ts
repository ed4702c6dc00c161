import type { ProductsAndServicesCategory } from "@/graphql/enums";
import { WorkObjectEnum } from "./vocabulary";

/** All fields of a line; each type of work object accepts some of them. */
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
type Name = keyof LineItemAttributes;

const onEveryLine: Name[] = [
	"name",
	"description",
	"quantity",
	"unitPrice",
	"date",
	"quoteLineItemId",
];
const onNewLines: Name[] = [...onEveryLine, "category", "taxable", "saveToProductsAndServices"];
const onEditedLines: Name[] = [...onEveryLine, "category", "taxable", "image"];

/** The fields that the service accepts for each type of work object; it refuses a line with any other. */
const taken: Record<WorkObjectEnum, { create: Name[]; edit: Name[] }> = {
	[WorkObjectEnum.Job]: {
		create: [...onNewLines, "unitCost"],
		edit: [...onEditedLines, "unitCost"],
	},
	[WorkObjectEnum.Quote]: {
		create: [...onNewLines, "unitCost", "image", "optional", "recommended", "textOnly"],
		edit: [...onEditedLines, "unitCost", "optional", "recommended"],
	},
	[WorkObjectEnum.Invoice]: { create: onNewLines, edit: onEditedLines },
	[WorkObjectEnum.Visit]: {
		create: [...onNewLines, "unitCost"],
		edit: [...onEveryLine, "unitCost", "image"],
	},
	[WorkObjectEnum.Request]: {
		create: [...onNewLines, "unitCost", "image", "productOrServiceId"],
		edit: [...onEditedLines, "unitCost"],
	},
};

interface Rights {
	/** Only users who may change a quote's margins send what its lines cost the business. */
	canEditQuoteMargins: boolean;
}

/** A line as the service expects it for this type of work object. */
export function sentAttributes(
	kind: WorkObjectEnum,
	change: "create" | "edit",
	attributes: Partial<LineItemAttributes>,
	{ canEditQuoteMargins }: Rights = { canEditQuoteMargins: false },
): LineItemAttributes {
	const names = taken[kind][change].filter(
		(name) => name !== "unitCost" || kind !== WorkObjectEnum.Quote || canEditQuoteMargins,
	);
	return Object.fromEntries(
		names.flatMap((name) => (attributes[name] === undefined ? [] : [[name, attributes[name]]])),
	) as unknown as LineItemAttributes;
}
