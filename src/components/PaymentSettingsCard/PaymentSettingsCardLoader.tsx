import { useAccountContext } from "@/providers/Account";
import { type PaymentSettings, PaymentSettingsCard } from "./PaymentSettingsCard";

/** Shows only the options that the account has. */
export function PaymentSettingsCardLoader(settings: PaymentSettings) {
	const { allowPaymentToggling, allowAchPayments, briskoPaymentsEnabled } =
		useAccountContext().account;
	return (
		<PaymentSettingsCard
			{...settings}
			allowPaymentToggling={allowPaymentToggling}
			showAchToggle={allowAchPayments}
			showPartialPaymentsToggle={briskoPaymentsEnabled ?? false}
		/>
	);
}
