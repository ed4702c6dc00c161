import { act, fireEvent, screen } from "@testing-library/react-native";
import { showScreen } from "../../../../../../scripts/jest/showScreen";
import type { QuoteCreateFormState } from "../formState";

const mockOpen = jest.fn();
jest.mock("@/navigation/routes", () => ({
	...jest.requireActual("@/navigation/routes"),
	open: (...opened: unknown[]) => mockOpen(...opened),
}));
jest.mock("@/providers/FlagExperiment", () => ({
	...jest.requireActual("@/providers/FlagExperiment"),
	useFlags: () => ({ flagStatus: () => "on" }),
}));

/** Presses "Option set" in a new quote. Returns the params of its editor, and the quote's draft. */
async function addSet(quote: Partial<QuoteCreateFormState>) {
	const draft: { current?: QuoteCreateFormState } = {};
	const view = showScreen(() => {
		const { Form } = require("@/tessaline");
		const { useFormDraft } = require("@/tessaline/Form/useFormDraft");
		const { useFormContext } = require("react-hook-form");
		const { ChoiceSets } = require("./ChoiceSets");
		const { DEFAULT_FORM_STATE } = require("../formState");
		const Kept = () => {
			useFormDraft(useFormContext(), (values: QuoteCreateFormState) => {
				draft.current = values;
			});
			return <ChoiceSets />;
		};
		return () => (
			<Form initialValues={{ ...DEFAULT_FORM_STATE, ...quote }} onSubmit={async () => undefined}>
				<Kept />
			</Form>
		);
	});
	fireEvent.press(await screen.findByText("Option set"));
	const [, { draftId, onBegin }] = mockOpen.mock.lastCall;
	await act(async () => onBegin());
	view.unmount();
	return { draftId, draft: draft.current };
}

it("keeps an unfinished set with its quote, though both quotes are for new clients", async () => {
	const anna = await addSet({ unsavedQuoteId: "a" });
	// After a restart, the quote has the same id though nothing was entered.
	expect((await addSet(anna.draft ?? {})).draftId).toEqual(anna.draftId);
	expect((await addSet({ unsavedQuoteId: "b" })).draftId).not.toEqual(anna.draftId);
});
