export { PAYMENT_SETTINGS_QUERY, useBriskoPaymentsSettings } from "./useBriskoPaymentsSettings";
