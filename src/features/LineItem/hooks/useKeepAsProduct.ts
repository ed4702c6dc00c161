import { useRef } from "react";
import type { SubmittedLineItem } from "../components/LineItemUpsert";
import { buildNewProductsAndServices } from "../utils/lineItemAttributes";
import { useProductsAndServicesCreate } from "./useProductsAndServicesCreate";

/**
 * For a line of an unsaved work object: first saves it as a product, if the user wants that. A second press doesn't
 * save it again.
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
