export { PAYMENT_SETTINGS_QUERY, useBriskoPaymentsSettings } from "./useBriskoPaymentsSettings";
export type { BriskoPaymentsSettingsQuery } from "./useBriskoPaymentsSettings.generated";
