/*
 * Walks through a wizard of two steps, with and without results. The steps print the shared data
 * and error, and hand the wizard's functions to the tests through a variable.
 */
import { act, render, screen } from "@testing-library/react-native";
import { type PropsWithChildren, type RefObject, use } from "react";
import { Text } from "@/tessaline";
import { createFormWizardContext, type FormWizard, type FormWizardPosition } from ".";

interface Transfer {
	bank: string;
	amount: number;
}

const { FormWizardContext, FormWizardProvider } = createFormWizardContext<Transfer, string>();
/**
 * Set on each render of a step, so the tests must read it anew after a move: `currentStep` belongs
 * to one render.
 */
let wizard: FormWizard<Transfer, string>;

/**
 * Missing values are joined as empty text, which explains the spaces at the end of the expected
 * texts.
 */
function Step({ name }: { name: string }) {
	wizard = use(FormWizardContext);
	const { bank, amount } = wizard.formData.current;
	return <Text>{[name, bank, amount, wizard.formError.current].join(" ")}</Text>;
}
const Titled = ({ children }: PropsWithChildren) => (
	<>
		<Text>Step</Text>
		{children}
	</>
);
/**
 * Starts with a step count of 0, which the provider replaces in a layout effect.
 */
const position: RefObject<FormWizardPosition> = {
	current: { currentStep: 1, stepCount: 0, isFirstStep: true, isLastStep: false, isResults: false },
};
const Wizard = ({ hasResults = true }) => (
	<FormWizardProvider
		ref={position}
		stepWrapper={<Titled />}
		resultsComponent={hasResults ? <Step name="results" /> : undefined}
	>
		<Step name="bank" />
		<Step name="amount" />
	</FormWizardProvider>
);

it("keeps what was typed on the way back and forth, and shows the outcome at the end", () => {
	render(<Wizard />);
	// Writes to a ref and renders nothing, so it needs no `act`; the text shows it after the next
	// move.
	wizard.setFormData({ bank: "First Idaho" });
	act(() => wizard.nextStep());
	wizard.setFormData({ amount: 500 });
	act(() => wizard.previousStep());
	expect(screen.getByText("bank First Idaho 500 ")).toBeTruthy();
	expect(screen.getByText("Step")).toBeTruthy();
	// The service may answer after the user has gone back.
	wizard.setFormError("refused");
	// Goes from step 1 straight to position 3, the results, where `nextStep` would only reach
	// "amount". Results aren't wrapped, so the title "Step" disappears.
	act(() => wizard.goToStep(wizard.stepCount + 1));
	expect(screen.getByText("results First Idaho 500 refused")).toBeTruthy();
	expect(screen.queryByText("Step")).toBeNull();
	expect(position.current).toMatchObject({ currentStep: 3, isResults: true });
	wizard.setFormError();
	wizard.resetFormData();
	act(() => wizard.goToStep(1));
	expect(screen.getByText("bank   ")).toBeTruthy();
});

it("stays on its last step when it has no results", () => {
	// Without results the last position is 2, so the second `nextStep` is clamped from 3 to 2.
	render(<Wizard hasResults={false} />);
	act(() => wizard.nextStep());
	act(() => wizard.nextStep());
	expect(screen.getByText(/^amount/)).toBeTruthy();
});
