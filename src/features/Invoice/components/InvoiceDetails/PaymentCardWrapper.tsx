import { PaymentCard, type PaymentRecord } from "@/features/Payment";
import { open, PAYMENT_DETAILS_ROUTE } from "@/navigation/routes";
import { usePreventTapWhenOffline } from "@/tessaline";

interface PaymentCardWrapperProps {
	invoiceId: string;
	payments: readonly PaymentRecord[];
	disableHeaderPress: boolean;
	openPaymentOverlay: () => void;
}

/** An invoice's payments, with a button to take another. */
export function PaymentCardWrapper({
	invoiceId,
	payments,
	disableHeaderPress,
	openPaymentOverlay,
}: PaymentCardWrapperProps) {
	const { handlePress } = usePreventTapWhenOffline();
	return (
		<PaymentCard
			invoiceIds={[invoiceId]}
			payments={payments}
			onHeaderPress={handlePress(openPaymentOverlay)}
			onItemPress={(balanceAdjustmentId) => open(PAYMENT_DETAILS_ROUTE, { balanceAdjustmentId })}
			disableHeaderPress={disableHeaderPress}
		/>
	);
}
