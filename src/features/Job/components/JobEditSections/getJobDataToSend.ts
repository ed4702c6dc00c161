import { changedCustomFields, customFieldEditAttributes } from "@/components/CustomField";
import type { JobFormValues } from "./getJobSectionValues";

/** Converts the changed values to the mutation's input. Other users' changes of the rest are kept. */
export function getJobDataToSend(
	{ customFields, salespersonId, ...changes }: JobFormValues,
	valuesBefore: JobFormValues,
) {
	return {
		...changes,
		...(customFields && {
			customFields: customFieldEditAttributes(
				changedCustomFields(customFields, valuesBefore.customFields),
			),
		}),
		...(salespersonId !== undefined && { salespersonId: salespersonId || null }),
	};
}
