import { UserError } from "../../core/errors";
import type { Context, Fields } from "../../core/types";
import { fileUrl } from "../Upload/files";

export function checkName({ name }: Fields): void {
	if (name !== undefined && !name?.trim()) throw new UserError("name", "Name can't be blank");
}

/** Converts the attributes of a line item to the stored fields. */
export function toStoredFields(
	{ saveToProductsAndServices: _, image, ...fields }: Fields,
	context: Context,
): Fields {
	if (image === undefined) return fields;
	// An empty image removes the picture.
	if (!image?.s3Key) return { ...fields, image: null };
	const { s3Key, fileableId: _owner, fileableType: _type, ...file } = image;
	const url = fileUrl(s3Key, context);
	return { ...fields, image: { ...file, key: s3Key, url, thumbnailUrl: url } };
}

/** Adds a line item to the catalogue, if the user has chosen that. */
export function addToCatalogue(lineItem: Fields, { db }: Pick<Context, "db">): void {
	if (!lineItem.saveToProductsAndServices) return;
	db.create("ProductOrService", {
		name: lineItem.name,
		description: lineItem.description ?? "",
		category: lineItem.category ?? "SERVICE",
		defaultUnitCost: lineItem.unitPrice ?? 0,
		taxable: Boolean(lineItem.taxable),
		visible: true,
	});
}
