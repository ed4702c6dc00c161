import type { FormOrigin } from "./types";

type Form = Pick<FormOrigin, "updatedAt"> & { formId?: string };

/** Whether both are the same field of the same answers. */
export const originMatches = (origin: FormOrigin | undefined, other: FormOrigin): boolean =>
	origin !== undefined &&
	origin.formId === other.formId &&
	origin.updatedAt === other.updatedAt &&
	origin.fieldId === other.fieldId;

/** Whether the field belongs to this form. A form without an id is identified by the time of its answers. */
export function originMatchesForm(
	origin: FormOrigin | undefined,
	{ formId, updatedAt }: Form,
): boolean {
	if (!origin) return false;
	if (formId && formId !== origin.formId) return false;
	return origin.updatedAt === updatedAt;
}
