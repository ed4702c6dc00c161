import { useFormContext, useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { Switch } from "@/tessaline";
import { WorkObjectEnum } from "../../utils/vocabulary";
import { FieldGroup } from "./FieldGroup";
import type { LineItemFormValues } from "./lineItemValues";
import { messages } from "./messages";

interface OptionalDetailsCardProps {
	canAddToWorkItems: boolean;
	showAdvancedLineItems: boolean;
	workObjectType: WorkObjectEnum;
}

/** Whether the line item is also saved as a product, and whether the client may leave it out. */
export function OptionalDetailsCard({
	canAddToWorkItems,
	showAdvancedLineItems,
	workObjectType,
}: OptionalDetailsCardProps) {
	const { formatMessage } = useIntl();
	const { setValue } = useFormContext<LineItemFormValues>();
	const [isSavedAsProduct, isOptional] = useWatch<
		LineItemFormValues,
		["saveToProductsAndServices", "optional"]
	>({ name: ["saveToProductsAndServices", "optional"] });
	const canBeOptional = showAdvancedLineItems && workObjectType !== WorkObjectEnum.Request;
	return (
		<FieldGroup>
			{canAddToWorkItems ? (
				<>
					<Switch
						name="saveToProductsAndServices"
						label={formatMessage(messages.saveAsProductOrService)}
						onValueChange={(isOn) => {
							if (!isOn) setValue("taxable", true);
						}}
					/>
					<Switch
						name="taxable"
						label={formatMessage(messages.taxable)}
						disabled={!isSavedAsProduct}
					/>
				</>
			) : null}
			{canBeOptional ? (
				<Switch
					name="optional"
					label={formatMessage(messages.markAsOptionalLabel)}
					description={formatMessage(messages.markAsOptionalDescription)}
					onValueChange={(isOn) => {
						if (!isOn) setValue("recommended", false);
					}}
				/>
			) : null}
			{canBeOptional && isOptional ? (
				<Switch
					name="recommended"
					label={formatMessage(messages.recommendLineItemLabel)}
					description={formatMessage(messages.recommendLineItemDescription)}
				/>
			) : null}
		</FieldGroup>
	);
}
