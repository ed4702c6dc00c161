import { StackActions, useNavigation } from "@react-navigation/native";
import { useRef } from "react";
import { useIntl } from "react-intl";
import { Form } from "@/components/Form";
import { useModalTitle } from "@/components/NavigationHeader";
import type { SelectableTaxRate } from "@/components/TaxRateSelector";
import { useParams } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { messages } from "./messages";
import { TaxRateInputsCard } from "./TaxRateInputsCard";
import { useTaxRateCreateMutation } from "./useTaxRateCreateMutation";

interface TaxRateFormValues {
	taxName?: string;
	taxRate?: number;
	taxDescription?: string;
}

interface LastCreation {
	typedName: string;
	typedRate: number;
	taxRate: SelectableTaxRate;
}

/** Creates a tax rate, and applies it at once. */
export function TaxRateCreate() {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const { onSubmitSuccess } = useParams("TaxRateCreate");
	const { refetchAccount } = useAccountContext();
	const { handleCreate } = useTaxRateCreateMutation();
	/** If the quote or invoice didn't take the new rate, saving again applies it without creating a second one. */
	const lastCreationRef = useRef<LastCreation>(undefined);

	useModalTitle(formatMessage(messages.addTaxRateLabel));

	async function createTaxRate(values: TaxRateFormValues): Promise<SelectableTaxRate> {
		const typedName = values.taxName ?? "";
		const typedRate = Number(values.taxRate);
		const last = lastCreationRef.current;
		if (last?.typedName === typedName && last.typedRate === typedRate) return last.taxRate;

		const taxRate = await handleCreate({
			name: typedName,
			rate: typedRate,
			internalDescription: values.taxDescription,
		});
		lastCreationRef.current = { typedName, typedRate, taxRate };
		// Other forms offer the account's rates too.
		refetchAccount().catch(() => undefined);
		return taxRate;
	}

	async function createAndApply(values: TaxRateFormValues): Promise<void> {
		const taxRate = await createTaxRate(values);
		await onSubmitSuccess(taxRate);
	}

	return (
		<Form<TaxRateFormValues, void>
			saveButtonLabel={formatMessage(messages.saveButtonLabel)}
			showStickySaveButton
			onSubmit={createAndApply}
			// Also closes the list of rates.
			onSubmitSuccess={() => navigation.dispatch(StackActions.pop(2))}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			<TaxRateInputsCard />
		</Form>
	);
}
