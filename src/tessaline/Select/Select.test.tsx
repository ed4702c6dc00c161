import { fireEvent, render, screen } from "@testing-library/react-native";
import { FormProvider, useForm } from "react-hook-form";
import { Text } from "react-native";
import type { OptionPickerProps } from "../platform/OptionPicker.types";
import { Option } from "./Option";
import { Select } from "./Select";
import type { SelectProps } from "./types";

/** Replaces the phone's picker by a list that is always open. */
const mockPicker = ({ options, onChange, valueText }: OptionPickerProps) => (
	<>
		<Text testID="shown">{valueText}</Text>
		{options.map(({ label, value, isActive }) => (
			<Text key={value} testID="option" onPress={() => onChange(value)}>
				{isActive ? `(${label})` : label}
			</Text>
		))}
	</>
);
jest.mock("../platform/OptionPicker", () => ({
	OptionPicker: (props: OptionPickerProps) => mockPicker(props),
}));

const terms = (props: SelectProps) => (
	<Select {...props}>
		<Option value="0">Upon receipt</Option>
		<Option value="30">{["Net ", "30"].join("")}</Option>
	</Select>
);
const textOf = (id: string) => screen.getAllByTestId(id).map(({ props }) => props.children);

it.each<[string, SelectProps, string, string[]]>([
	["neither", {}, "Select an option", ["(Select an option)", "Upon receipt", "Net 30"]],
	["a value", { value: "30" }, "Net 30", ["Upon receipt", "(Net 30)"]],
	["a placeholder", { placeholder: "None" }, "None", ["(None)", "Upon receipt", "Net 30"]],
	[
		"both",
		{ value: "0", placeholder: "None" },
		"Upon receipt",
		["None", "(Upon receipt)", "Net 30"],
	],
	[
		"an unknown value",
		{ value: "9" },
		"Select an option",
		["(Select an option)", "Upon receipt", "Net 30"],
	],
])("with %s", (_name, props, shown, options) => {
	render(terms(props));
	expect(textOf("shown")).toEqual([shown]);
	expect(textOf("option")).toEqual(options);
});

it("calls `onChange` first, then updates the form", () => {
	const seen: unknown[] = [];
	function Form() {
		const form = useForm({ defaultValues: { due: "0" } });
		return (
			<FormProvider {...form}>
				{terms({
					name: "due",
					value: null,
					onChange: (picked) => seen.push(picked, form.getValues("due")),
				})}
			</FormProvider>
		);
	}
	render(<Form />);
	fireEvent.press(screen.getByText("Net 30"));
	expect(seen).toEqual(["30", "0"]);
	expect(textOf("shown")).toEqual(["Net 30"]);
});
