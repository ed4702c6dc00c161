import type { ProductOrServiceFragment } from "./queries.generated";

export type Product = ProductOrServiceFragment;

/** A selected product as a line item. It has no id until it is saved. */
export const toPickedLineItem = (product: Product, showImages: boolean) => ({
	id: "",
	name: product.name ?? "",
	description: product.description ?? "",
	category: product.category,
	unitPrice: product.defaultUnitCost ?? 0,
	cost: product.defaultUnitCost ?? 0,
	unitCost: product.internalUnitCost,
	taxable: product.taxable ?? false,
	quantity: 1,
	image: showImages ? toImage(product) : undefined,
	saveToProductsAndServices: false,
	productOrServiceId: product.id,
});

function toImage({ fileAttachment }: Product) {
	if (!fileAttachment) return undefined;
	const { id, contentType, fileName, fileSize, s3Key, url, thumbnailUrl } = fileAttachment;
	return { id, contentType, fileName, fileSize, s3Key: s3Key ?? "", url, thumbnailUrl };
}

export type PickedLineItem = ReturnType<typeof toPickedLineItem>;

/** Several products are added at once. For a single one, the line item's form opens. */
export const isMultipleSelection = (
	selected: PickedLineItem | PickedLineItem[],
): selected is PickedLineItem[] => Array.isArray(selected) && selected.length > 1;

/** If it returns undefined, the list of products opens the line item's form. */
export type SelectionHandler = (
	selected: PickedLineItem | PickedLineItem[],
) => Promise<unknown> | undefined;
