import { fireEvent, render, screen } from "@testing-library/react-native";
import { FormProvider, useForm } from "react-hook-form";
import { IntlProvider } from "react-intl";
import { NameInputs } from ".";

function Form() {
	const form = useForm({ defaultValues: { firstName: "", lastName: "", nameOnCard: "" } });
	return (
		<IntlProvider locale="en">
			<FormProvider {...form}>
				<NameInputs
					setNameOnCard={(name) => form.setValue("nameOnCard", name as string)}
					getFirstName={() => form.getValues("firstName")}
					getLastName={() => form.getValues("lastName")}
				/>
			</FormProvider>
		</IntlProvider>
	);
}

it("keeps a typed name for the card while the full name is corrected, and drops it once that fits", () => {
	render(<Form />);
	const type = (label: RegExp, text: string) =>
		fireEvent.changeText(screen.getByLabelText(label), text);
	const getNameOnCard = () => screen.queryByLabelText(/on card/)?.props.value;
	type(/first name/i, "Alexandria");
	type(/last name/i, "Montgomery-Smit");
	expect(getNameOnCard()).toBe("A Montgomery-Smit");
	type(/last name/i, "Montgomery-Smith");
	expect(getNameOnCard()).toBe("A Montgomery-Smith");
	type(/on card/, "Alex Montgomery");
	type(/last name/i, "Montgomery-Smyth");
	expect(getNameOnCard()).toBe("Alex Montgomery");
	type(/last name/i, "Smith");
	expect(getNameOnCard()).toBeUndefined();
	type(/last name/i, "Montgomery-Smith");
	expect(getNameOnCard()).toBe("A Montgomery-Smith");
});
