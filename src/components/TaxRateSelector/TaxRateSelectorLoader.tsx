import { useState } from "react";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { type CreatedTaxRate, TaxRateSelector } from "./TaxRateSelector";
import { useTaxRatesQuery } from "./useTaxRatesQuery";

interface TaxRateSelectorLoaderProps {
	/** What becomes of the chosen rate; the list waits for it, and stays when it fails. */
	handleSubmit: (taxRate: CreatedTaxRate) => unknown;
	navigateBackToWorkObject: () => void;
	currentTaxRateId?: string;
}

export function TaxRateSelectorLoader({
	handleSubmit,
	navigateBackToWorkObject,
	currentTaxRateId,
}: TaxRateSelectorLoaderProps) {
	const [inputValue, setInputValue] = useState("");
	const [searchTerm, setSearchTerm] = useState<string>();
	const { taxRates, loading, error, refetch } = useTaxRatesQuery(searchTerm);
	useRefetchOnConnection(refetch);
	return (
		<TaxRateSelector
			currentTaxRateId={currentTaxRateId}
			taxRates={taxRates}
			loadingList={loading}
			error={error}
			inputValue={inputValue}
			searchTerm={searchTerm}
			// A failure is told by the query itself.
			refresh={() => refetch().catch(() => undefined)}
			handleInputSearchChange={setInputValue}
			performSearch={(text) => setSearchTerm(text || undefined)}
			onSubmit={handleSubmit}
			navigateBackToWorkObject={navigateBackToWorkObject}
		/>
	);
}
