import { useRef } from "react";
import type { SubmittedLineItem } from "../components/LineItemUpsert";
import { buildNewProductsAndServices } from "../utils/lineItemAttributes";
import { useProductsAndServicesCreate } from "./useProductsAndServicesCreate";

/**
 * For a line of a work object that isn't saved yet: stores it as a product first, where the person wants
 * that. Once stored, a second press doesn't store it again.
 */
export function useKeepAsProduct() {
	const { handleCreate } = useProductsAndServicesCreate();
	const isKept = useRef(false);
	return async (values: SubmittedLineItem): Promise<void> => {
		if (!values.saveToProductsAndServices || isKept.current) return;
		const { image } = values;
		const upload = image && "key" in image && "uuid" in image ? image : undefined;
		await handleCreate(buildNewProductsAndServices({ ...values, image: upload }));
		isKept.current = true;
	};
}
