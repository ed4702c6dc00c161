import { useFetchClientsByNameToolConfig } from "./useFetchClientsByNameToolConfig";
import { useSearchClientPropertiesToolConfig } from "./useSearchClientPropertiesToolConfig";
import { useSearchProductsAndServicesToolConfig } from "./useSearchProductsAndServicesToolConfig";

/** Finds the records that the lists of a form leave out. */
export function useFormTools(): void {
	useFetchClientsByNameToolConfig();
	useSearchClientPropertiesToolConfig();
	useSearchProductsAndServicesToolConfig();
}
