import { useState } from "react";
import { LoadAndError } from "@/components/LoadAndError";
import { useShouldKeepWaiting } from "@/hooks/useShouldKeepWaiting";
import { navigateBack } from "@/navigation/routes";
import { usePOSNavigationOptions } from "../usePOSNavigationOptions";
import { useProductOrService } from "../useProductOrService";
import { PaymentAmountForm } from "./PaymentAmountForm";

/** The first step waits only if no services are cached, and not for long: an amount needs none. */
export function PaymentAmountFormLoader({ isDemo = false }: { isDemo?: boolean }) {
	const { results, loading, error } = useProductOrService();
	usePOSNavigationOptions(navigateBack);
	const isWaiting = useShouldKeepWaiting(loading);
	// A typed amount stays while the services are fetched again.
	const [isOpen, setIsOpen] = useState(false);
	if (!isOpen && !isWaiting) setIsOpen(true);
	if (!isOpen) return <LoadAndError loading error={error} />;
	return <PaymentAmountForm results={results} isDemo={isDemo} />;
}
