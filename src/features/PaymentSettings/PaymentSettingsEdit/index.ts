export { PaymentSettingsEdit } from "./PaymentSettingsEdit";
export {
	PaymentSettingsEditFormContent,
	type PaymentSettingsValues,
} from "./PaymentSettingsEditFormContent";
