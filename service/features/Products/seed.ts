import { idOf } from "../../core/records";
import type { Seed } from "../../core/types";
import { sampleFile } from "../Client/sampleFiles";

export const needs = ["LineItem"];

/** Some products have a picture that clients see on their quote. */
export const seed: Seed["seed"] = (db, { business }) => {
	if (business.settings.empty) return;
	["Black mulch", "Perennial, 1 gallon", "Tree pruning"].forEach((name, index) => {
		const { bytes, fileName, contentType } = sampleFile(40 + index);
		const key = `product-${index}`;
		business.files.set(key, { type: contentType, bytes });
		const picture = { key, fileName, contentType, fileSize: bytes.length };
		db.update(db.getOrThrow("ProductOrService", idOf("ProductOrService", name)), { picture });
	});
};
