import { useState } from "react";
import type { FormBannerErrors } from "@/tessaline";
import type { RequestErrors } from "../requests";

/** What the service has against each field, one line a field. */
export const linesOf = (errors: RequestErrors): string[] =>
	Object.values(errors).map((texts) => [texts].flat().join(", "));

/** Why somebody couldn't sign in or up: in the form's banner, and at the fields that were refused. */
export function useFormErrors() {
	const [formUserErrors, setFormUserErrors] = useState<RequestErrors>();
	const [formBannerErrors, setFormBannerErrors] = useState<FormBannerErrors>();
	return {
		formUserErrors,
		formBannerErrors,
		clearErrors() {
			setFormUserErrors(undefined);
			setFormBannerErrors(undefined);
		},
		showErrors(title: string, userErrors?: RequestErrors) {
			if (userErrors) setFormUserErrors(userErrors);
			setFormBannerErrors({ bannerError: { title, messages: userErrors && linesOf(userErrors) } });
		},
	};
}
