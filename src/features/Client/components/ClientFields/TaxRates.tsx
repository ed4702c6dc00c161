import { useIntl } from "react-intl";
import { FormField, Option, Select } from "@/tessaline";
import type { useTaxRates } from "../../hooks";
import { propertyMessages as messages } from "./messages";

type TaxRate = ReturnType<typeof useTaxRates>[number];

interface TaxRatesProps {
	selectedTaxRateId?: string | null;
	taxRates: readonly TaxRate[];
	onChange?: (id: string) => void;
}

/** A property's tax rate. Without a choice the default rate shows, but isn't saved. */
export function TaxRates({ selectedTaxRateId, taxRates, onChange }: TaxRatesProps) {
	const { formatMessage } = useIntl();
	const defaultId = taxRates.find((rate) => rate.default)?.id;
	const textOf = ({ id, name, tax }: TaxRate) =>
		`${name} (${tax}%) ${id === defaultId ? formatMessage(messages.default) : ""}`.trim();
	return (
		<FormField name="property.taxRateId">
			{(field) => {
				const shownId: string = selectedTaxRateId || field.value || defaultId || "";
				const shown = taxRates.find(({ id }) => id === shownId);
				return (
					<Select
						label={formatMessage(messages.taxRate)}
						value={shownId}
						accessibilityLabel={shown && `${formatMessage(messages.taxRate)}, ${textOf(shown)}`}
						placeholder={defaultId ? undefined : formatMessage(messages.selectPlaceholder)}
						onChange={(id) => {
							if (!id) return;
							field.onChange(id);
							onChange?.(id);
						}}
					>
						{taxRates.map((rate) => (
							<Option key={rate.id} value={rate.id}>
								{textOf(rate)}
							</Option>
						))}
					</Select>
				);
			}}
		</FormField>
	);
}
