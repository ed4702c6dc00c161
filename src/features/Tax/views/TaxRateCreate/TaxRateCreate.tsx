import { StackActions, useNavigation } from "@react-navigation/native";
import { useRef } from "react";
import { useIntl } from "react-intl";
import { Form } from "@/components/Form";
import { useModalTitle } from "@/components/NavigationHeader";
import type { CreatedTaxRate } from "@/components/TaxRateSelector";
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

/** Creates a tax rate, and applies it at once. */
export function TaxRateCreate() {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const { onSubmitSuccess } = useParams("TaxRateCreate");
	const { refetchAccount } = useAccountContext();
	const { handleCreate } = useTaxRateCreateMutation();
	/** Kept in case the work object refuses the created rate: only a changed one is created again. */
	const created = useRef<{ name: string; rate: number; taxRate?: CreatedTaxRate }>(undefined);

	useModalTitle(formatMessage(messages.addTaxRateLabel));

	async function save({ taxName = "", taxRate, taxDescription }: TaxRateFormValues) {
		const typed = { name: taxName, rate: Number(taxRate) };
		if (created.current?.name !== typed.name || created.current.rate !== typed.rate) {
			const made = await handleCreate({ ...typed, internalDescription: taxDescription });
			created.current = { ...typed, taxRate: made };
			// Other forms offer the account's rates too.
			refetchAccount().catch(() => undefined);
		}
		if (created.current.taxRate) await onSubmitSuccess(created.current.taxRate);
	}

	return (
		<Form<TaxRateFormValues, void>
			saveButtonLabel={formatMessage(messages.saveButtonLabel)}
			showStickySaveButton
			onSubmit={save}
			// Also closes the list of rates.
			onSubmitSuccess={() => navigation.dispatch(StackActions.pop(2))}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			<TaxRateInputsCard />
		</Form>
	);
}
