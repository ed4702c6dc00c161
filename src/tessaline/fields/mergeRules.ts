import type { RegisterOptions } from "react-hook-form";

/** React Hook Form's rules: `required`, `pattern`, `maxLength`, `validate` and so on. */
export type ValidationRules = Omit<
	// biome-ignore lint/suspicious/noExplicitAny: a rule sees the value of any field
	RegisterOptions<any, any>,
	"disabled" | "valueAsNumber" | "valueAsDate" | "setValueAs"
>;

/** Combines an input's own rules with those of the caller. If both have a rule of the same type, the caller's applies. */
export function mergeRules(
	inputRules: ValidationRules,
	callerRules?: ValidationRules,
): ValidationRules {
	const definedRules = Object.entries(callerRules ?? {}).filter(([, rule]) => rule !== undefined);
	return { ...inputRules, ...Object.fromEntries(definedRules) };
}
