import { getActions, PrimaryAction, SecondaryAction } from "./actions";

const primary = (...labels: string[]) =>
	labels.map((label) => <PrimaryAction key={label} label={label} />);
const secondary = (...labels: string[]) =>
	labels.map((label) => <SecondaryAction key={label} label={label} />);

it.each([
	["one action", primary("Save"), ["Save"], []],
	["a third button", [primary("A", "B", "C"), secondary("D")], ["A", "B"], ["C", "D"]],
	["no main action", secondary("A", "B", "C"), ["A"], ["B", "C"]],
	["anything else", [primary("A"), null, false, "text"], ["A"], []],
])("with %s", (_what, children, buttons, waiting) => {
	const { primaryActions, secondaryActions } = getActions(children);
	expect(primaryActions.map(({ props }) => props.label)).toEqual(buttons);
	expect(secondaryActions.map(({ props }) => props.label)).toEqual(waiting);
});
