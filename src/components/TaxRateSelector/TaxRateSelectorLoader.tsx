import { useState } from "react";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { type SelectableTaxRate, TaxRateSelector } from "./TaxRateSelector";
import { useTaxRatesQuery } from "./useTaxRatesQuery";

interface TaxRateSelectorLoaderProps {
	/** Saves the selected rate. The list closes when this resolves, and stays when it rejects. */
	handleSubmit: (taxRate: SelectableTaxRate) => unknown;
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
			// The query itself reports a failure.
			refresh={() => refetch().catch(() => undefined)}
			handleInputSearchChange={setInputValue}
			performSearch={(text) => setSearchTerm(text || undefined)}
			onSubmit={handleSubmit}
			navigateBackToWorkObject={navigateBackToWorkObject}
		/>
	);
}
