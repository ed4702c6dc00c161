import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { TaxRateSelector, taxRateSelectorMessages } from "@/components/TaxRateSelector";
import { useCloseScreen } from "@/hooks/useCloseScreen";
import { useParams } from "@/navigation/routes";

/** Selects the tax of a quote, or of an unsaved invoice. */
export const TaxRateEdit = needsParams(["handleSubmit"], () => {
	const { formatMessage } = useIntl();
	const { handleSubmit, currentTaxRateId } = useParams("QuoteTaxRateEdit");
	const closeScreen = useCloseScreen();
	useModalTitle(formatMessage(taxRateSelectorMessages.TaxRateSelector));
	return (
		<TaxRateSelector
			handleSubmit={handleSubmit}
			navigateBackToWorkObject={closeScreen}
			currentTaxRateId={currentTaxRateId}
		/>
	);
});
