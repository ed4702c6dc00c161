import type { MessageDescriptor } from "react-intl";
import { useIntl } from "react-intl";
import { getLocalizedContactLabel } from "@/components/ContactOptionsSheets";
import { Option, Select } from "@/tessaline";

interface ContactLabelProps {
	name: string;
	label: MessageDescriptor;
	choices: readonly string[];
	description: string;
	useControlledInputs: boolean;
	onChange: (description: string) => void;
}

/** The type of a number or an address. The service stores the English words. */
export function ContactLabel({
	name,
	label,
	choices,
	description,
	useControlledInputs,
	onChange,
}: ContactLabelProps) {
	const { formatMessage } = useIntl();
	// A custom label stays on offer until another one is picked.
	const offeredLabels = choices.includes(description) ? choices : [description, ...choices];
	return (
		<Select
			name={name}
			label={formatMessage(label)}
			value={useControlledInputs ? description : undefined}
			defaultValue={description}
			onChange={onChange}
		>
			{offeredLabels.map((choice) => (
				<Option key={choice} value={choice}>
					{choices.includes(choice) ? getLocalizedContactLabel(choice, formatMessage) : choice}
				</Option>
			))}
		</Select>
	);
}
