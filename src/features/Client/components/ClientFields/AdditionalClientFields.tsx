import { memo } from "react";
import { useIntl } from "react-intl";
import { CustomFieldInput, type CustomFieldValue } from "@/components/CustomField";
import { IconContainer } from "@/components/IconContainer";
import { propertyMessages as messages } from "./messages";
import { RevealButton } from "./RevealButton";

interface AdditionalClientFieldsProps {
	customFields: CustomFieldValue[];
	autoFocus?: boolean;
	isCreate?: boolean;
	shouldReveal?: boolean;
	onChangeCustomFields: (fields: CustomFieldValue[]) => void;
}

/** The fields that the business added to its clients. */
export const AdditionalClientFields = memo(function AdditionalClientFields({
	customFields,
	autoFocus,
	isCreate = true,
	shouldReveal = false,
	onChangeCustomFields,
}: AdditionalClientFieldsProps) {
	const { formatMessage } = useIntl();
	if (!customFields.length) return null;
	return (
		<IconContainer icon="textBox">
			<RevealButton
				buttonLabel={formatMessage(messages.addAdditionalInfo)}
				shouldReveal={!isCreate || shouldReveal}
			>
				<CustomFieldInput
					value={customFields}
					autoFocus={autoFocus}
					createForm={isCreate}
					onChange={onChangeCustomFields}
				/>
			</RevealButton>
		</IconContainer>
	);
});
