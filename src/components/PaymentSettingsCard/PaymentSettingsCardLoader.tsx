import { useAccountContext } from "@/providers/Account";
import { type PaymentSettings, PaymentSettingsCard } from "./PaymentSettingsCard";

/** Shows what the account lets its people choose. */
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
