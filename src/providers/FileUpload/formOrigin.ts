import type { FormOrigin } from "./types";

type Form = Pick<FormOrigin, "updatedAt"> & { formId?: string };

/** The same field of the same answers. */
export const originMatches = (origin: FormOrigin | undefined, other: FormOrigin): boolean =>
	origin !== undefined &&
	origin.formId === other.formId &&
	origin.updatedAt === other.updatedAt &&
	origin.fieldId === other.fieldId;

/** Any field of them. A form without an id is known by its answers' time alone. */
export function originMatchesForm(
	origin: FormOrigin | undefined,
	{ formId, updatedAt }: Form,
): boolean {
	if (!origin || (formId && formId !== origin.formId)) return false;
	return origin.updatedAt === updatedAt;
}
