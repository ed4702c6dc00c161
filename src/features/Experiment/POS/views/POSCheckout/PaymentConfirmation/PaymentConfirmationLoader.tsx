import { LoadAndError } from "@/components/LoadAndError";
import { useTaxRatesQuery } from "@/components/TaxRateSelector";
import { SetUpProvider } from "@/features/BriskoPayments/forScreens";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { usePOSNavigationOptions } from "../usePOSNavigationOptions";
import { type SaleLine, usePOSCheckoutWizard } from "../wizard";
import { PaymentConfirmation } from "./PaymentConfirmation";

const noLineItems: SaleLine[] = [];

export const PaymentConfirmationLoader = ({ isDemo = false }: { isDemo?: boolean }) => (
	<SetUpProvider>
		<PaymentConfirmationContent isDemo={isDemo} />
	</SetUpProvider>
);

/** Waits only for the tax rates: whether cards can be taken loads meanwhile. */
function PaymentConfirmationContent({ isDemo }: { isDemo: boolean }) {
	const { taxRates, areRatesLoaded, loading, error, refetch } = useTaxRatesQuery();
	const { previousStep, formData } = usePOSCheckoutWizard();
	usePOSNavigationOptions(previousStep);
	useRefetchOnConnection(refetch);
	if (!areRatesLoaded) return <LoadAndError loading={loading} error={error} onRetry={refetch} />;
	return (
		<PaymentConfirmation
			defaultTaxRate={taxRates.find((rate) => rate.default)}
			lineItems={formData.current.lineItems ?? noLineItems}
			isDemo={isDemo}
		/>
	);
}
