import { ProductsAndServicesCategory } from "@/graphql/enums";

interface LineItemImageRecord {
	id: string;
	contentType: string;
	fileName: string;
	fileSize: number;
	s3Key: string;
}

/** A line item as the phone holds it; whatever else it has is passed on. */
export interface HeldLineItem {
	__typename?: string;
	id?: string;
	name: string;
	description?: string | null;
	category?: ProductsAndServicesCategory;
	quantity?: number | string | null;
	unitPrice?: number | string | null;
	cost?: number | null;
	taxable?: boolean | null;
	image?: LineItemImageRecord | null;
}

/** The service takes these along, and fills them in itself. */
const noOwner = { fileableType: "", fileableId: "" };

/** What was typed, or `otherwise` when it is no number. */
const toNumber = (typed: number | string | null | undefined, otherwise: number): number => {
	const number = typed === "" || typed === null ? Number.NaN : Number(typed);
	return Number.isNaN(number) ? otherwise : number;
};

/** What a mutation takes that creates the line item. */
export function lineItemToLineItemAttribute<Item extends HeldLineItem>(item: Item) {
	// What comes from a query names its type, and the service refuses an input with such a field.
	const { id: _id, cost: _cost, __typename, image, ...rest } = item;
	return {
		...rest,
		quantity: toNumber(item.quantity, 1),
		unitPrice: toNumber(item.unitPrice, 0),
		...(image && {
			image: {
				contentType: image.contentType,
				fileName: image.fileName,
				fileSize: image.fileSize,
				s3Key: image.s3Key,
				id: image.id,
				...noOwner,
			},
		}),
	};
}

interface NewProduct extends Omit<HeldLineItem, "image"> {
	/** As the file input holds it; without a key it hasn't arrived yet. */
	image?: { type: string; name: string; size: number; key?: string; uuid: string } | null;
}

/** The same line as a product or service that can be used again. */
export function buildNewProductsAndServices(item: NewProduct) {
	const { image } = item;
	return {
		name: item.name,
		category: item.category,
		description: item.description,
		taxable: item.taxable ?? false,
		defaultUnitCost: toNumber(item.unitPrice, 0),
		image: image?.key
			? {
					contentType: image.type,
					fileName: image.name,
					fileSize: image.size,
					s3Key: image.key,
					id: image.uuid,
					...noOwner,
				}
			: undefined,
	};
}

export const mapFileAttachmentToCreateAttributes = <File extends object>(
	file: File | null | undefined,
) => (file ? { ...file, ...noOwner } : undefined);

/** A category in any mix of cases; a service when it is none. */
export function stringToCategory(text: string | null | undefined): ProductsAndServicesCategory {
	const category = text?.toUpperCase() as ProductsAndServicesCategory;
	return Object.values(ProductsAndServicesCategory).includes(category)
		? category
		: ProductsAndServicesCategory.SERVICE;
}
