import { LoadAndError } from "@/components/LoadAndError";
import { usePatience } from "@/hooks/usePatience";
import { navigateBack } from "@/navigation/routes";
import { usePOSNavigationOptions } from "../usePOSNavigationOptions";
import { useProductOrService } from "../useProductOrService";
import { PaymentAmountForm } from "./PaymentAmountForm";

/** The first step waits only if no services are cached, and not for long: an amount needs none. */
export function PaymentAmountFormLoader({ isDemo = false }: { isDemo?: boolean }) {
	const { results, loading, error } = useProductOrService();
	usePOSNavigationOptions(navigateBack);
	if (usePatience(loading)) return <LoadAndError loading error={error} />;
	return <PaymentAmountForm results={results} isDemo={isDemo} />;
}
