import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useIntl } from "react-intl";
import { useBuildModalHeaderOptions } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { TaxRateSelector, taxRateSelectorMessages } from "@/components/TaxRateSelector";
import { navigateBack, useParams } from "@/navigation/routes";

/** Chooses the tax of a quote, or of an invoice that isn't saved yet. */
export const TaxRateEdit = needsParams(["handleSubmit"], () => {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const {
		handleSubmit,
		navigateBackToWorkObject = navigateBack,
		currentTaxRateId,
	} = useParams("QuoteTaxRateEdit");
	const title = formatMessage(taxRateSelectorMessages.TaxRateSelector);
	const header = useBuildModalHeaderOptions({ overrides: useMemo(() => ({ title }), [title]) });
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
	return (
		<TaxRateSelector
			handleSubmit={handleSubmit}
			navigateBackToWorkObject={navigateBackToWorkObject}
			currentTaxRateId={currentTaxRateId}
		/>
	);
});
