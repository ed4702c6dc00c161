import { LoadAndError } from "@/components/LoadAndError";
import { navigateBack } from "@/navigation/routes";
import { usePOSNavigationOptions } from "../usePOSNavigationOptions";
import { useProductOrService } from "../useProductOrService";
import { PaymentAmountForm } from "./PaymentAmountForm";

/** The first step waits only if no services are cached. */
export function PaymentAmountFormLoader({ isDemo = false }: { isDemo?: boolean }) {
	const { results, loading, error } = useProductOrService();
	usePOSNavigationOptions(navigateBack);
	if (loading) return <LoadAndError loading error={error} />;
	return <PaymentAmountForm results={results} isDemo={isDemo} />;
}
