export type { PaymentSettings } from "./PaymentSettingsCard";
export { PaymentSettingsCardLoader as PaymentSettingsCard } from "./PaymentSettingsCardLoader";
