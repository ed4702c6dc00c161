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
	const defaultRateId = taxRates.find((rate) => rate.default)?.id;
	const formatRate = ({ id, name, tax }: TaxRate) =>
		`${name} (${tax}%) ${id === defaultRateId ? formatMessage(messages.default) : ""}`.trim();
	return (
		<FormField name="property.taxRateId">
			{(field) => {
				const shownRateId: string = selectedTaxRateId || field.value || defaultRateId || "";
				const shownRate = taxRates.find(({ id }) => id === shownRateId);
				return (
					<Select
						label={formatMessage(messages.taxRate)}
						value={shownRateId}
						accessibilityLabel={
							shownRate && `${formatMessage(messages.taxRate)}, ${formatRate(shownRate)}`
						}
						placeholder={defaultRateId ? undefined : formatMessage(messages.selectPlaceholder)}
						onChange={(id) => {
							if (!id) return;
							field.onChange(id);
							onChange?.(id);
						}}
					>
						{taxRates.map((rate) => (
							<Option key={rate.id} value={rate.id}>
								{formatRate(rate)}
							</Option>
						))}
					</Select>
				);
			}}
		</FormField>
	);
}
