/*
 * Registers the lookups of clients, their properties, and products and services. As hooks, they
 * must run in the same order on each render.
 */
import { useFetchClientsByNameToolConfig } from "./useFetchClientsByNameToolConfig";
import { useSearchClientPropertiesToolConfig } from "./useSearchClientPropertiesToolConfig";
import { useSearchProductsAndServicesToolConfig } from "./useSearchProductsAndServicesToolConfig";

/** Tools that find records beyond a form's shortened lists. */
export function useFormTools(): void {
	useFetchClientsByNameToolConfig();
	useSearchClientPropertiesToolConfig();
	useSearchProductsAndServicesToolConfig();
}
