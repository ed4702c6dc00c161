export { useIsSelectionLoading } from "./fieldSelections";
export {
	SELECT_CLIENT_AND_PROPERTY_TEST_ID,
	SelectClient,
	SelectClientAndProperty,
} from "./SelectClientAndProperty";
export { useClientAndProperty } from "./useClientAndProperty";
export {
	type SelectedClient,
	toSelectedClient,
	useClientAndPropertySelect,
	useClientSelect,
	usePropertySelect,
} from "./useClientAndPropertySelect";
export {
	type PickedProperty,
	usePropertyQueryById,
} from "./usePropertyQueryById";
