import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { FormProvider, type UseFormReturn, useForm } from "react-hook-form";
import { IntlProvider } from "react-intl";
import { alerts } from "@/platform/alerts";
import { PressableRow } from "@/tessaline";
import { DEFAULT_FORM_STATE, type JobCreateFormState } from "../../formState";
import { RecurringSchedulerController } from "./RecurringSchedulerController";

/** Replaces the native picker with an open list. */
const mockPicker = ({
	options,
	onChange,
}: {
	options: { label: string; value: string }[];
	onChange: (value: string) => void;
}) =>
	options.map(({ label, value }) => (
		<PressableRow key={value} accessibilityLabel={label} onPress={() => onChange(value)} />
	));
jest.mock("@/tessaline/platform/OptionPicker", () => ({
	OptionPicker: (props: Parameters<typeof mockPicker>[0]) => mockPicker(props),
}));

it.each([
	["Cancel", "DoesNotRepeat"],
	["Remove Payment Schedule", "AsNeeded"],
])("asks before a job paid in instalments recurs: %s", async (answer, option) => {
	let form: UseFormReturn<JobCreateFormState> | undefined;
	function Form() {
		form = useForm<JobCreateFormState>({
			defaultValues: { ...DEFAULT_FORM_STATE, startDates: [new Date(2027, 0, 11)] },
		});
		return (
			<FormProvider {...form}>
				<RecurringSchedulerController hasPaymentSchedule />
			</FormProvider>
		);
	}
	const told = jest.spyOn(alerts, "alert").mockImplementation(() => undefined);
	render(
		<IntlProvider locale="en">
			<Form />
		</IntlProvider>,
	);
	fireEvent.press(screen.getByLabelText("As needed - we won't prompt you"));
	const buttons = told.mock.lastCall?.[2];
	await act(async () => buttons?.find(({ text }) => text === answer)?.onPress?.());
	expect(form?.getValues("recurrenceOption")).toBe(option);
});
