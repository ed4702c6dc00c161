import { useIntl } from "react-intl";
import {
	CustomFieldFormField,
	CustomFieldInput,
	type CustomFieldValue,
} from "@/components/CustomField";
import { IconContainer } from "@/components/IconContainer";
import { useTaxRates } from "../../hooks/useTaxRates";
import { propertyMessages as messages } from "./messages";
import { RevealButton } from "./RevealButton";
import { TaxRates } from "./TaxRates";

interface AdditionalPropertyFieldsProps {
	propertyCustomFields?: CustomFieldValue[];
	/** Shows `propertyCustomFields` instead of the form's values. */
	useControlledInputs?: boolean;
	autoFocus?: boolean;
	selectedTaxRateId?: string | null;
	shouldReveal?: boolean;
	newProperty?: boolean;
	onChangeCustomFields?: (fields: CustomFieldValue[]) => void;
	onChangeTaxRate?: (id: string) => void;
}

/** A property's tax rate and the fields that the business added to properties. */
export function AdditionalPropertyFields({
	propertyCustomFields = [],
	useControlledInputs = false,
	autoFocus = false,
	selectedTaxRateId,
	shouldReveal = false,
	newProperty = false,
	onChangeCustomFields,
	onChangeTaxRate,
}: AdditionalPropertyFieldsProps) {
	const { formatMessage } = useIntl();
	const taxRates = useTaxRates();
	if (!taxRates.length && !propertyCustomFields.length) return null;
	const editorProps = { autoFocus: autoFocus && !taxRates.length, createForm: newProperty };
	const customFields = useControlledInputs ? (
		<CustomFieldInput
			{...editorProps}
			value={propertyCustomFields}
			onChange={(fields) => onChangeCustomFields?.(fields)}
		/>
	) : (
		<CustomFieldFormField
			{...editorProps}
			name="property.customFields"
			defaultValue={propertyCustomFields}
			onChange={onChangeCustomFields}
		/>
	);
	return (
		<IconContainer icon="textBox">
			<RevealButton
				buttonLabel={formatMessage(messages.addAdditionalPropertyInfo)}
				shouldReveal={shouldReveal}
			>
				{taxRates.length ? (
					<TaxRates
						selectedTaxRateId={selectedTaxRateId}
						taxRates={taxRates}
						onChange={onChangeTaxRate}
					/>
				) : null}
				{propertyCustomFields.length ? customFields : null}
			</RevealButton>
		</IconContainer>
	);
}
