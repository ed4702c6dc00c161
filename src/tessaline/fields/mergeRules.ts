import type { RegisterOptions } from "react-hook-form";

/** What a field's value must satisfy: `required`, `pattern`, `maxLength`, `validate` and so on. */
export type ValidationRules = Omit<
	// biome-ignore lint/suspicious/noExplicitAny: a rule sees the value of any field
	RegisterOptions<any, any>,
	"disabled" | "valueAsNumber" | "valueAsDate" | "setValueAs"
>;

/** An input's own rules under those of its caller: of two rules of a kind, the caller's holds. */
export function mergeRules(own: ValidationRules, caller?: ValidationRules): ValidationRules {
	const given = Object.entries(caller ?? {}).filter(([, rule]) => rule !== undefined);
	return { ...own, ...Object.fromEntries(given) };
}
