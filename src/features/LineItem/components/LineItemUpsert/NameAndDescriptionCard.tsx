import { useIntl } from "react-intl";
import { MagicField } from "@/components/TextRewrite";
import { ProductsAndServicesCategory } from "@/graphql/enums";
import { InputText, Option, Select } from "@/tessaline";
import { FieldGroup } from "./FieldGroup";
import { messages } from "./messages";

interface NameAndDescriptionCardProps {
	showProductOrServiceSelect: boolean;
}

export function NameAndDescriptionCard({
	showProductOrServiceSelect,
}: NameAndDescriptionCardProps) {
	const { formatMessage } = useIntl();
	return (
		<FieldGroup>
			{showProductOrServiceSelect ? (
				<Select name="category" label={formatMessage(messages.typeDropdownLabel)}>
					<Option value={ProductsAndServicesCategory.PRODUCT}>
						{formatMessage(messages.product)}
					</Option>
					<Option value={ProductsAndServicesCategory.SERVICE}>
						{formatMessage(messages.service)}
					</Option>
				</Select>
			) : null}
			<InputText
				name="name"
				placeholder={formatMessage(messages.lineItemNameLabel)}
				validations={{
					required: formatMessage(messages.productOrServiceNameRequired),
					validate: (name: string) =>
						Boolean(name.trim()) || formatMessage(messages.productOrServiceNameRequired),
				}}
			/>
			<MagicField>
				<InputText
					name="description"
					placeholder={formatMessage(messages.lineItemDescriptionLabel)}
					multiline
				/>
			</MagicField>
		</FieldGroup>
	);
}
