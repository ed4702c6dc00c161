export {
	CUSTOM_FIELD_CONFIGURATIONS_QUERY,
	useCustomFieldConfigurationsQuery,
} from "./useCustomFieldConfigurationsQuery";
