import { Button } from "@/tessaline";

interface OptionPickerProps {
	options: { label: string; value: string }[];
	onChange: (value: string) => void;
}

/** For `jest.mock("@/tessaline/platform/OptionPicker")`: a list that is always open instead of the phone's picker. */
export const OptionPicker = ({ options, onChange }: OptionPickerProps) =>
	options.map(({ label, value }) => (
		<Button key={value} label={label} onPress={() => onChange(value)} />
	));
