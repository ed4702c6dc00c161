import type { MessageDescriptor } from "react-intl";
import { useIntl } from "react-intl";
import { getLocalizedContactLabel } from "@/components/ContactOptionsSheets";
import { Option, Select } from "@/tessaline";

interface ContactLabelProps {
	name: string;
	title: MessageDescriptor;
	standardLabels: readonly string[];
	selectedLabel: string;
	/** Shows `selectedLabel` instead of the form's value. */
	isControlled: boolean;
	onChange: (label: string) => void;
}

/** The type of a number or an address. The service stores the English words. */
export function ContactLabel({
	name,
	title,
	standardLabels,
	selectedLabel,
	isControlled,
	onChange,
}: ContactLabelProps) {
	const { formatMessage } = useIntl();
	const isCustomLabel = !standardLabels.includes(selectedLabel);
	return (
		<Select
			name={name}
			label={formatMessage(title)}
			value={isControlled ? selectedLabel : undefined}
			defaultValue={selectedLabel}
			onChange={onChange}
		>
			{/* It stays in the list until another label is chosen. */}
			{isCustomLabel ? <Option value={selectedLabel}>{selectedLabel}</Option> : null}
			{standardLabels.map((label) => (
				<Option key={label} value={label}>
					{getLocalizedContactLabel(label, formatMessage)}
				</Option>
			))}
		</Select>
	);
}
