import { useRef, useState } from "react";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import type { FormSubmitError } from "@/tessaline";
import type { TaxRate } from "./useTaxRatesQuery";

interface SaveSteps {
	/** Rejects with a `FormSubmitError`. */
	saveRate: (taxRate: TaxRate) => unknown;
	closeList: () => void;
}

/** Saves the selected rate, then closes the list. The user may select another rate while the first is being saved. */
export function useSaveSelectedRate({ saveRate, closeList }: SaveSteps) {
	const [selectedRateId, setSelectedRateId] = useState<string>();
	/** The same selection, for a running save: the state would only reach the next one. */
	const selectedRateRef = useRef<TaxRate>(undefined);
	const isClosingRef = useRef(false);
	const [saveError, setSaveError] = useState<FormSubmitError>();

	async function saveNewestSelection(): Promise<void> {
		let savedRate: TaxRate | undefined;
		while (selectedRateRef.current && selectedRateRef.current !== savedRate) {
			savedRate = selectedRateRef.current;
			await saveRate(savedRate);
		}
	}

	const [saveAndClose, isSaving] = useOneAtATime(async () => {
		setSaveError(undefined);
		try {
			await saveNewestSelection();
		} catch (error) {
			setSaveError(error as FormSubmitError);
			return;
		}
		isClosingRef.current = true;
		closeList();
	});

	function selectRate(taxRate: TaxRate): void {
		if (isClosingRef.current) return;
		selectedRateRef.current = taxRate;
		setSelectedRateId(taxRate.id);
		void saveAndClose();
	}

	return { selectRate, savingRateId: isSaving ? selectedRateId : undefined, saveError };
}
